/*
 * Passes battle events and questions to the player's buffs and hands back the display actions or
 * answers they give. The GetAbleTo queries read BuffsToRead, so a lazy copy answers from its
 * original's buffs without copying them. The other methods use buffCarrier, which gives a lazy
 * copy its own buffs on first use, so whatever a hook changes in the carrier stays with that copy.
 */
namespace ZarnGame;

// Engine events and queries that the player forwards to their buffs.
public partial class PlayerBase
{
    public List<DisplayActionBase>? CreateTurnStartDA(BattleModel model) => buffCarrier.OnTurnStart(model);

    /// <summary>
    /// The buffs are asked first and the player's own SomeoneTurnEndDA is joined after their
    /// actions. That second list has one entry even when no buff reacts, hence the non-null result.
    /// </summary>
    public List<DisplayActionBase> CreateTurnEndDA(BattleModel model) =>
        DisplayActionBase.Join(buffCarrier.OnTurnEnd(model), [new SomeoneTurnEndDA(playerIndex)])!;

    public List<DisplayActionBase>? OnPlayerMoveThrough(BattleModel model) => buffCarrier.OnPlayerMoveThrough(model);

    public List<DisplayActionBase>? OnOtherPlayerPassBy(BattleModel model, PlayerBase walkingPlayer) =>
        buffCarrier.OnOtherPlayerPassBy(model, walkingPlayer);

    public List<DisplayActionBase>? OnTakeDamage(DamageData damage, BattleModel model) => buffCarrier.OnTakeDamage(damage, model);

    public bool GetAbleToControlChar() => BuffsToRead.CheckAbleToControlChar();

    public bool GetAbleToPlayCardFromDeck() => BuffsToRead.CheckAbleToPlayCardFromDeck();

    public bool GetAbleToTriggerGrid() => BuffsToRead.CheckAbleToTriggerGrid();

    public bool GetAbleToTriggerNPC() => BuffsToRead.CheckAbleToTriggerNPC();

    /// <summary>
    /// The answer is returned and the buffs' actions come out separately; they may be null here,
    /// unlike in the two checks at the end of the class.
    /// </summary>
    public bool CheckAbleToResistDamage(
        int currentPlayerIndex, DamageData damage, BattleModel model, out List<DisplayActionBase>? actions) =>
        buffCarrier.CheckAbleToResistDamage(currentPlayerIndex, damage, model, out actions);

    public bool CheckAbleToReflectDamage(
        int currentPlayerIndex, DamageData damage, BattleModel model, out List<DisplayActionBase>? actions) =>
        buffCarrier.CheckAbleToReflectDamage(currentPlayerIndex, damage, model, out actions);

    public bool CheckAntiRobbery(int casterIndex, BattleModel model, out List<DisplayActionBase> actions) =>
        buffCarrier.CheckAntiRobbery(casterIndex, model, out actions);

    public bool CheckAwakeCardTakePlace(int casterIndex, BattleModel model, out List<DisplayActionBase> actions) =>
        buffCarrier.CheckAwakeTakePlace(casterIndex, model, out actions);
}
