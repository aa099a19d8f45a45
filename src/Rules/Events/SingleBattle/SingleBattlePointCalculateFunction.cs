/*
 * Computes event points from a battle without changing it. Most functions read one log counter
 * through GetLogTypeScore, which joins Count and Scale; the rest read a player's life, mana or
 * slot cards and pass the amount to Scale. Scale applies the rule's floatParam in each case. A
 * null model scores 0 throughout, so the functions can be called before a battle exists.
 */
using Rule = Morvia.Game.Entity.SingleBattle_PointExcelEntity;

namespace ZarnGame;

/// <summary>
/// The score functions, which the rows of <see cref="Rule"/> name. Each gives one player's points from the battle as it stands. Products are
/// taken in single precision and truncated.
/// </summary>
public static class SingleBattlePointCalculateFunction
{
    /// <summary>
    /// The single-counter functions all work like this one: 37 damage logged with a floatParam of
    /// 1.5 gives 55.5, which becomes 55 points.
    /// </summary>
    public static long DamageDealt(Rule rule, BattleModel? model, int playerIndex) => GetLogTypeScore(ELogType.DamageDealt, rule, model, playerIndex);

    public static long HealDealt(Rule rule, BattleModel? model, int playerIndex) => GetLogTypeScore(ELogType.HealDealt, rule, model, playerIndex);

    public static long CardsUsed(Rule rule, BattleModel? model, int playerIndex) => GetLogTypeScore(ELogType.CardsUsed, rule, model, playerIndex);

    public static long PointsSpent(Rule rule, BattleModel? model, int playerIndex) => GetLogTypeScore(ELogType.PointsSpent, rule, model, playerIndex);

    public static long RollOddStep(Rule rule, BattleModel? model, int playerIndex) => GetLogTypeScore(ELogType.RollOddStep, rule, model, playerIndex);

    public static long RollEvenStep(Rule rule, BattleModel? model, int playerIndex) => GetLogTypeScore(ELogType.RollEvenStep, rule, model, playerIndex);

    public static long MovedStep(Rule rule, BattleModel? model, int playerIndex) => GetLogTypeScore(ELogType.MovedStep, rule, model, playerIndex);

    public static long TriggerWonder(Rule rule, BattleModel? model, int playerIndex) => GetLogTypeScore(ELogType.TriggerWonder, rule, model, playerIndex);

    public static long GodPossess(Rule rule, BattleModel? model, int playerIndex) => GetLogTypeScore(ELogType.GodPossess, rule, model, playerIndex);

    public static long BuildWonder(Rule rule, BattleModel? model, int playerIndex) => GetLogTypeScore(ELogType.BuildWonder, rule, model, playerIndex);

    public static long Explosion(Rule rule, BattleModel? model, int playerIndex) => GetLogTypeScore(ELogType.Explosion, rule, model, playerIndex);

    public static long GodActive(Rule rule, BattleModel? model, int playerIndex) => GetLogTypeScore(ELogType.GodActive, rule, model, playerIndex);

    public static long Placement(Rule rule, BattleModel? model, int playerIndex) => GetLogTypeScore(ELogType.Placement, rule, model, playerIndex);

    public static long Equipment(Rule rule, BattleModel? model, int playerIndex) => GetLogTypeScore(ELogType.Equipment, rule, model, playerIndex);

    public static long DamageByExplosion(Rule rule, BattleModel? model, int playerIndex) =>
        GetLogTypeScore(ELogType.DamageByExplosion, rule, model, playerIndex);

    public static long ModifyStep(Rule rule, BattleModel? model, int playerIndex) => GetLogTypeScore(ELogType.ModifyStep, rule, model, playerIndex);

    /// <summary>
    /// Adds the counters before scaling, so a fraction is dropped only once. With 3 damage, 3
    /// healing and a factor of 0.5 this gives 3, whereas DamageDealt and HealDealt as separate
    /// rules would give 1 each.
    /// </summary>
    public static long DamageAndHeal(Rule rule, BattleModel? model, int playerIndex) =>
        Scale(rule, Count(ELogType.DamageDealt, model, playerIndex) + Count(ELogType.HealDealt, model, playerIndex));

    /// <summary>The opponent's life less their maximum, so the factor is negative where damage scores.</summary>
    public static long LoseLifeOnEnemy(Rule rule, BattleModel? model, int playerIndex) => BloodChange(rule, model, 1 - playerIndex);

    /// <summary>
    /// The pattern demands a maxLife above 0, which rules out a division by zero, and the cast to
    /// float keeps the fraction. With 15 of 20 life and a factor of 1000 the score is 750.
    /// </summary>
    public static long BloodRatio(Rule rule, BattleModel? model, int playerIndex) =>
        model?.getPlayer(playerIndex) is { info.maxLife: > 0 } player ? Scale(rule, (float)player.currentLife / player.info.maxLife) : 0;

    /// <summary>
    /// The change is negative while life is below the maximum: 12 of 20 gives -8, so a factor of
    /// -10 scores 80. LoseLifeOnEnemy calls this with 1 - playerIndex, which relies on the two
    /// players having the indexes 0 and 1.
    /// </summary>
    public static long BloodChange(Rule rule, BattleModel? model, int playerIndex) =>
        model?.getPlayer(playerIndex) is { } player ? Scale(rule, player.currentLife - player.info.maxLife) : 0;

    /// <summary>
    /// Scores the mana held at this moment, not the amount gained or spent; a missing player counts
    /// as 0. ManaRemainAfterRound returns this same score once its turn is reached.
    /// </summary>
    public static long ManaRemain(Rule rule, BattleModel? model, int playerIndex) => Scale(rule, model?.getPlayer(playerIndex)?.currentMana ?? 0);

    /// <summary>Here <see cref="Rule.dynamicScoreForThisRule"/> is the turn from which mana counts.</summary>
    public static long ManaRemainAfterRound(Rule rule, BattleModel? model, int playerIndex) =>
        model?.turnCount >= rule.dynamicScoreForThisRule ? ManaRemain(rule, model, playerIndex) : 0;

    /// <summary>
    /// Counts the cards in the slot deck now, so the score can fall again during a battle as cards
    /// leave it.
    /// </summary>
    public static long SlotCardRemain(Rule rule, BattleModel? model, int playerIndex) =>
        Scale(rule, model?.getPlayer(playerIndex)?.slotDeck.deck.Count ?? 0);

    private static long GetLogTypeScore(ELogType type, Rule rule, BattleModel? model, int playerIndex) => Scale(rule, Count(type, model, playerIndex));

    /// <summary>
    /// A missing model counts as 0 and a negative log value is raised to 0. The sign of a counter's
    /// score therefore depends on floatParam alone.
    /// </summary>
    private static long Count(ELogType type, BattleModel? model, int playerIndex) => Math.Max(0, model?.logger.GetIntLog(type, playerIndex) ?? 0);

    /// <summary>
    /// The inner cast fixes the product to single precision before the outer one cuts it toward
    /// zero, so -2.5 becomes -2, not -3. Because amount is a float, whole numbers above 16,777,216
    /// may already be rounded on the way in.
    /// </summary>
    private static long Scale(Rule rule, float amount) => (long)(float)(rule.floatParam * amount);
}
