/*
 * Puts the caster behind the target, deals the damage and slides the target away. Smash builds the
 * list for both uses: the played skill gives it the first random value, the AI's forecast a
 * constant 0. GetDamageDA and GetEnemySlideToPosDA work out the hit and the slide from the
 * target's state before any of these actions runs.
 */
namespace ZarnGame;

/// <summary>Leaps behind the target and smashes them away, harder for each of their bruises.</summary>
public class Korrinel_KungFu_ChCard : KickingSkillBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) => GetDAList(model, input);

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) => GetDAListForAI(model, input);

    public List<DisplayActionBase> GetDAList(BattleModel model, UsingCardInput input) => Smash(model, input, () => input.randomValues[0]);

    /// <summary>The AI has no random values yet.</summary>
    public List<DisplayActionBase> GetDAListForAI(BattleModel model, UsingCardInput input) => Smash(model, input, static () => 0);

    private List<DisplayActionBase> Smash(BattleModel model, UsingCardInput input, Func<double> chance)
    {
        var (target, caster) = (model.players[input.targetPlayerIndex], model.players[input.casterIndex]);
        var (landing, facing) = Behind(target, caster, model, chance);
        // The first action hides the caster, so ShowCharacterDA has to follow whether or not there
        // is a slide.
        return
        [
            new TeleportToPosAndHideDA(caster.playerIndex, landing.x, landing.y, facing),
            target.currentSlot!.ShowEffect("QuibSmash", waitsForTrigger: true),
            GetDamageDA(target, caster.playerIndex),
            new ShowCharacterDA(caster.playerIndex),
            .. GetEnemySlideToPosDA(model, target, facing) is { } slide ? [slide] : Array.Empty<DisplayActionBase>(),
        ];
    }

    /// <summary>
    /// Each bruise adds param2 to the base of param1: with 50, 20 and two bruises the damage is 90.
    /// </summary>
    public ReceiveDamageDA GetDamageDA(PlayerBase enemy, int casterIndex) => new(enemy.playerIndex, Ramming.Damage(
        GetEnemyWeakCount(enemy) * (int)cardLevelExcel!.param2 + (int)cardLevelExcel.param1, casterIndex));

    /// <returns>null at a dead end.</returns>
    public SlideToPosDA? GetEnemySlideToPosDA(BattleModel model, PlayerBase enemy, EDirection facing)
    {
        var way = WayOn(enemy, facing);
        // Middle means no way on; Smash then leaves the slide out and the damage still counts.
        return way == EDirection.Middle ? null : SlideToPosDA.GetSlideToPosDA(model, enemy, way, (int)cardLevelExcel!.param3);
    }

    /// <summary>
    /// Counts the separate weak buffs in the dictionary; a null player has 0.
    /// </summary>
    public static int GetEnemyWeakCount(PlayerBase? player) => player?.buffCarrier.buffDictionary.Values.OfType<Korrinel_KungFu_WeakBuff>().Count() ?? 0;
}
