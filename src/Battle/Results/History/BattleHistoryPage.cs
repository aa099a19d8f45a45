namespace ZarnGame.Battle;

/// <summary>
/// Turns the display actions of one player's turn into history entries. Actions give rows of causes (who did what) and of targets
/// (who was affected): a cause's first target merges into it, and each further one into a copy of it.
/// </summary>
public sealed class BattleHistoryPage
{
    private static readonly Type[] Told =
    [
        typeof(PlayCardDA), typeof(StayAtSlotDA), typeof(ModifyStepDA), typeof(TeleportToPosDA), typeof(ApplyDiceBuffDA), typeof(ReceiveDamageDA),
        typeof(ModifyManaDA), typeof(CreateNPCAtPosDA), typeof(Missile_GroupDA), typeof(Bomb_GroupDA), typeof(Poison_GroupDA), typeof(UseActiveSkillDA),
        typeof(SetDirectionDA), typeof(AddBuffDA), typeof(GainOneCardDA), typeof(TriggerNPCDA), typeof(TriggerWonderDA), typeof(BuildWonderDA),
        typeof(ReconstructWonderDA), typeof(ZephineActiveSkillDA), typeof(ReflectDamageDA), typeof(GodActiveDA), typeof(TriggerBuffDA),
        typeof(New_PlayerStayAtSlotDA), typeof(WolfpackGroupDA), typeof(SecurityRobotMoveDA), typeof(GravityBombExplodeDA), typeof(IgniteBomb_MainGroupDA),
    ];

    private readonly List<BattleHistory> rows = [];
    private readonly BattleController battle;
    private readonly int turnPlayer;

    /// <summary>The latest row, as long as it has no target.</summary>
    private BattleHistory? open;

    private BattleHistoryPage(BattleController battle, int turnPlayer) => (this.battle, this.turnPlayer) = (battle, turnPlayer);

    public static List<BattleHistory> Read(BattleController battle, int turnPlayer, IEnumerable<DisplayActionBase> actions)
    {
        BattleHistoryPage page = new(battle, turnPlayer);
        foreach (var told in actions.Where(static action => Told.Contains(action.GetType())).SelectMany(static action => action.GetDAHistorys() ?? []))
        {
            var row = battle.AnalysisHistory(told);
            if (row.caster is not null) page.AddCause(row);
            if (row.receiver is not null) page.AddTarget(row);
        }
        // A stand-in for an unknown cause has nothing to tell unless damage was merged into it.
        return page.rows.FindAll(static row => row is { caster: not null } and not { DAname: "", damage: null });
    }

    private BattleHistory AddCause(BattleHistory row)
    {
        rows.Add(row);
        return open = row;
    }

    private BattleHistory AddEmptyCause(int playerIndex, string name = "") =>
        AddCause(new() { casterIndex = playerIndex, caster = battle.dataModel.getPlayer(playerIndex), DAname = name });

    private void AddTarget(BattleHistory target)
    {
        // What has reacted to an earlier hit isn't the cause of what came after that hit.
        var parent = rows.FindLast(row => row.reactionDepth <= target.reactionDepth) ?? AddEmptyCause(target.receiverIndex);
        if (!AddsTo(parent, target) || target.slot is not null && target.slot != parent.slot) return;
        Merge(RowFor(target, parent), target);
        open = null;
    }

    /// <summary>The parent itself, or a new row if it has a target already or hasn't caused the damage.</summary>
    private BattleHistory RowFor(BattleHistory target, BattleHistory parent)
    {
        switch (target.DAname)
        {
            case nameof(ReceiveDamageDA) when parent.DAname == "":
                return AddEmptyCause(turnPlayer);
            case nameof(ReflectDamageDA) when parent.receiver is null:
                parent.receiver = target.receiver;
                return AddEmptyCause(turnPlayer, nameof(ReflectDamageDA));
            default:
                var isEffect = target.DAname != nameof(ReceiveDamageDA) || CausesDamage(parent);
                return parent == open && isEffect ? parent : AddCause(parent.Clone());
        }
    }

    /// <summary>Whether the target adds something to what its parent tells.</summary>
    private static bool AddsTo(BattleHistory parent, BattleHistory target)
    {
        var hasReceiver = parent.receiver is not null;
        return target.DAname switch
        {
            nameof(ModifyStepDA) =>
                !hasReceiver && parent.specialCase is not ("TimeBomb" or "PrincessYlvane_Ultimate") && parent.DAname != nameof(TriggerBuffDA),
            nameof(AddBuffDA) or nameof(ApplyDiceBuffDA) or nameof(CreateNPCAtPosDA) => !hasReceiver,
            nameof(TeleportToPosDA) => parent.DAname != nameof(StayAtSlotDA) && target.slot == parent.slot,
            nameof(TriggerNPCDA) => parent.DAname is nameof(PlayCardDA) or nameof(UseActiveSkillDA)
                ? target.triggerNPC is GodNPCBase
                : parent.DAname != nameof(TriggerNPCDA),
            _ => true,
        };
    }

    private static bool CausesDamage(BattleHistory row) => row.DAname is nameof(PlayCardDA) or nameof(UseActiveSkillDA) or nameof(TriggerNPCDA)
        or nameof(TriggerWonderDA) or nameof(ReflectDamageDA) or nameof(GodActiveDA) or nameof(TriggerBuffDA);

    internal static EWonderType WonderTypeOf(BattleHistory row) => row.triggerWonder?.wonderType ?? EWonderType.Empty;

    private static void Merge(BattleHistory row, BattleHistory target)
    {
        row.showCaster |= target.showCaster;
        row.showSlot |= target.showSlot;
        row.receiverIndex = target.receiverIndex;
        row.receiver = target.receiver;
        row.showReceiver = target.showReceiver;
        row.get_card = target.get_card;
        row.damage = target.damage;
        row.life = target.life;
        row.isSub = target.isSub;
        row.slot ??= target.slot;
        row.skill ??= target.skill;
        row.triggerNPC ??= target.triggerNPC;
        if (string.IsNullOrEmpty(row.specialCase) || row.isSub) row.specialCase = target.specialCase;
        if (row.isRecoverDecribe || target.isRecoverDecribe) row.DAname = target.DAname;
        if (row.triggerWonder is null || target.triggerWonder is not null && WonderTypeOf(target) != WonderTypeOf(row))
            row.triggerWonder = target.triggerWonder;
    }
}
