using Engine;

namespace ZarnGame.Battle;

/// <summary>
/// The sentences of the history. In their texts {0} is the actor, {1} the target, {2} and {3} their colours, and {4} onwards the names
/// of what is involved.
/// </summary>
internal static class HistoryText
{
    private const string Category = "BattleHistoryDescribe";

    /// <summary>The place of {4}.</summary>
    private const int Subject = 4;

    public static bool IsLocal(PlayerBase? player) => player?.playerIndex == DisplayerHandler.Instance.thisClientIndex;

    public static string NameOf(PlayerBase? player) => Text.Escape(player?.info.playerAccountName ?? "");

    public static string NameOf(AbstractZarnCardBase card, PlayerBase? holder) => IsHidden(card, holder) ? Format("Secret") : card.GetName();

    /// <summary>A rival's secret stays one.</summary>
    public static bool IsHidden(AbstractZarnCardBase card, PlayerBase? holder) =>
        card.cardBaseExcel?.cardFuncType == ECardFuncType.Secret && !IsLocal(holder);

    public static string NameOf(EWonderType wonder) => wonder == EWonderType.Empty ? "" : Localizer.GetLocalization("WonderNameCategory", $"{wonder}");

    public static string ColorOf(PlayerBase? player) => IsLocal(player) ? BattleDisplayUtilities.Ally_Name_Color : BattleDisplayUtilities.Enemy_Name_Color;

    public static string Format(string id, params object[] values) => string.Format(Localizer.GetLocalization(Category, id), values);

    /// <summary>The row's sentence, and its damage on a second line.</summary>
    /// <param name="values">At least {0} to {3}. A missing {4} is left empty.</param>
    public static string Describe(BattleHistory row, params IEnumerable<string> values)
    {
        List<string> lines = [];
        if (row.DAname is not ("" or nameof(ReceiveDamageDA)))
        {
            string[] parts = [.. values, ""];
            parts[Subject] = SubjectOf(row) ?? parts[Subject];
            lines.Add(Format(IdOf(row), [.. parts]));
        }
        if (GainOf(row) is { } gain) lines.Add(gain);
        if (row.damage is { } damage)
        {
            var id = damage.damageType == EDamageType.Heal ? "ReceiveDamageDA_Heal" : "ReceiveDamageDA_Damage";
            var line = Format(id, "", NameOf(row.receiver), "", ColorOf(row.receiver), row.life);
            lines.Add(DefenceWords.Of(damage) is { Length: > 0 } reasons ? Punctuation.Remark(line, reasons) : line);
        }
        return string.Join('\n', lines);
    }

    /// <summary>The card that somebody gains, or what a wonder brings its owner. Its damage is told like any other.</summary>
    private static string? GainOf(BattleHistory row)
    {
        if (row is { get_card: { } card, DAname: not nameof(GainOneCardDA) })
            return Format(nameof(GainOneCardDA), "", NameOf(row.receiver), "", ColorOf(row.receiver), NameOf(card, row.receiver));
        var id = row is { DAname: nameof(TriggerWonderDA), receiver: not null, triggerWonder.wonderType: var type } ? type switch
        {
            EWonderType.TacticCenter => "WonderAttack",
            EWonderType.FinancialCenter => "WonderMana",
            _ => null,
        } : null;
        if (id is null || ClientBattleControllerBase.Instance is not { } battle) return null;
        var owners = battle.dataModel.players.FindAll(player => player.info.belongRace == row.triggerWonder!.ownRace);
        var gain = WonderActionGetter.Instance.GetWonderTotalValue(owners, row.triggerWonder!, owners.Count);
        return Format(id, "", NameOf(row.receiver), "", ColorOf(row.receiver), gain);
    }

    private static string IdOf(BattleHistory row) => row switch
    {
        { DAname: nameof(BuildWonderDA), triggerWonder.level: > 1 } => "RaiseWonder",
        { DAname: nameof(ReconstructWonderDA), wonderBefore: { } before, triggerWonder: { } now } => ChangeOf(before, now),
        // A bomb's row names whoever the blast is credited to, who may be far away.
        { DAname: nameof(TriggerNPCDA), triggerNPC: BasicBombNPC } => "BombExplodes",
        { DAname: nameof(TriggerBuffDA), triggerBuff: CarBuff } => "CarHits",
        _ => row.DAname,
    };

    private static string ChangeOf(WonderSundry before, WonderSundry now) =>
        now.level == 0 ? "TearDownWonder"
        : now.wonderType != before.wonderType ? nameof(ReconstructWonderDA)
        : now.ownRace != before.ownRace ? "HandOverWonder"
        : now.level > before.level ? "RaiseWonder" : "LowerWonder";

    /// <summary>What the sentence is about, where the names of all that is involved might begin with something else.</summary>
    private static string? SubjectOf(BattleHistory row) => row.DAname switch
    {
        nameof(GainOneCardDA) => row.get_card is { } card ? NameOf(card, row.receiver) : Format("SomeCard"),
        nameof(GodActiveDA) when row.triggerBuff is { } god => BuffExcelManager.Instance.GetDataByID(god.GetType().Name)?.buffName,
        nameof(TriggerBuffDA) => BaseCardExcelManager.Instance.GetDataByID(row.buffCardID)?.cardName
            ?? BuffExcelManager.Instance.GetDataByID(row.triggerBuff?.GetType().Name ?? "")?.buffName,
        nameof(ReflectDamageDA) when int.TryParse(row.specialCase, out var secret) => BaseCardExcelManager.Instance.GetDataByID(secret)?.cardName,
        _ => null,
    };
}
