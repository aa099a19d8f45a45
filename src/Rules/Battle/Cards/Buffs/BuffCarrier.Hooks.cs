/*
 * Ask runs one hook on the carried buffs and collects the actions they return. The turn, step and
 * spirit events also drive expiry: buffSustainRule picks the event that counts a buff, and
 * CountDown answers with the buff's removal or a BuffTurnCountDownDA. The count doesn't change
 * here but when the caller executes that action. So a count of 2 gives a countdown at the first
 * event and, once that has been executed, the removal at the next.
 */
namespace ZarnGame;

// The battle's events, passed to every buff, oldest first; their actions are joined. The answer is null
// if none reacts.
public partial class BuffCarrier
{
    /// <param name="context">The hook's arguments, passed in so that the lambda captures nothing.</param>
    private List<DisplayActionBase>? Ask<T>(T context, Func<AbilityBuffBase, T, List<DisplayActionBase>?> hook)
    {
        List<DisplayActionBase>? actions = null;
        // Actions are only collected here, so a later buff's hook doesn't yet see what the actions
        // of an earlier one will do.
        foreach (var buff in Buffs) actions = DisplayActionBase.Join(actions, hook(buff, context));
        return actions;
    }

    /// <summary>
    /// The buff's own hook is asked before its countdown, so a buff with a RoundCount of 1 still
    /// acts at the turn start that ends it.
    /// </summary>
    public List<DisplayActionBase>? OnTurnStart(BattleModel model) => Ask((carrier: this, model), static (buff, at) => DisplayActionBase.Join(
        buff.OnTurnStart(at.model),
        buff.buffSustainRule == EBuffSustainRule.TurnStart && buff.BuffType != EBuffType.SpiritCard
            ? at.carrier.CountDown(buff, buff.RoundCount, at.model)
            : null));

    /// <summary>
    /// Spirits with this rule are left to GodBuffTurnCountDown, which follows their caster's turns.
    /// Counted here too, a spirit held by its own caster would lose two turns at once.
    /// </summary>
    public List<DisplayActionBase>? OnTurnEnd(BattleModel model) => Ask((carrier: this, model), static (buff, at) => DisplayActionBase.Join(
        buff.OnTurnEnd(at.model),
        buff.buffSustainRule == EBuffSustainRule.TurnEnd && buff.BuffType != EBuffType.SpiritCard
            ? at.carrier.CountDown(buff, buff.RoundCount, at.model)
            : null));

    /// <summary>Any player's turn ends. Spirits count down at their caster's, and cover at each enemy's.</summary>
    public List<DisplayActionBase>? GodBuffTurnCountDown(BattleModel model, int playerIndex) => Ask((carrier: this, model, player: model.players[playerIndex]),
        static (buff, at) => at.carrier.CountsTurnOf(at.player, buff) ? at.carrier.CountDown(buff, buff.RoundCount, at.model) : null);

    /// <summary>
    /// Tells whether this player's turn end counts any buff down, without building actions. It
    /// shares its test with GodBuffTurnCountDown, so the two can't disagree.
    /// </summary>
    internal bool CountsTurnOf(PlayerBase player)
    {
        foreach (var buff in Buffs)
            if (CountsTurnOf(player, buff)) return true;
        return false;
    }

    /// <summary>
    /// A spirit follows its caster even if that is an ally. EnemyTurnEnd counts at the turn end of
    /// each player who is no ally: with two enemies, a count of 2 is used up after one turn of
    /// each.
    /// </summary>
    private bool CountsTurnOf(PlayerBase player, AbilityBuffBase buff) =>
        IsSpiritOf(buff, player.playerIndex) || buff.buffSustainRule == EBuffSustainRule.EnemyTurnEnd && !player.IsAllyOf(ownerPlayer);

    /// <summary>
    /// Compares the buff's own casterIndex, so the holder of the spirit plays no part.
    /// </summary>
    private static bool IsSpiritOf(AbilityBuffBase buff, int casterIndex) =>
        buff is { buffSustainRule: EBuffSustainRule.TurnEnd, BuffType: EBuffType.SpiritCard } && buff.casterIndex == casterIndex;

    /// <summary>
    /// Here the countdown comes first, unlike in the turn hooks, and it uses stepCount, not
    /// RoundCount. On the last step the removal is therefore joined ahead of the buff's own
    /// reaction.
    /// </summary>
    public List<DisplayActionBase>? OnPlayerMoveThrough(BattleModel model) => Ask((carrier: this, model), static (buff, at) => DisplayActionBase.Join(
        buff is StepAbilityBuffBase { buffSustainRule: EBuffSustainRule.Step } stepBuff
            ? at.carrier.CountDown(buff, stepBuff.stepCount, at.model)
            : null,
        buff.OnPlayerMoveThrough(at.model)));

    /// <summary>A buff ends when its count goes from 1 to 0; one that starts at 0 never expires.</summary>
    private List<DisplayActionBase> CountDown(AbilityBuffBase buff, int count, BattleModel model) => count == 1 && !buff.StartsNextTurn
        ? buff.OnRemoveSelf(model)
        : [new BuffTurnCountDownDA(ownerPlayer.playerIndex, buff.BuffId, buff)];

    public List<DisplayActionBase>? OnOtherPlayerPassBy(BattleModel model, PlayerBase walkingPlayer) =>
        Ask((model, walkingPlayer), static (buff, at) => buff.OnOtherPlayerPassBy(at.model, at.walkingPlayer));

    /// <summary>Of the buffs that damage whoever is met, only the hardest one does; of equals, the oldest.</summary>
    internal bool HitsHardestAtMeetings(AbilityBuffBase buff)
    {
        // Ids are unique within a carrier, so they settle a tie: of two buffs with damage 30 and
        // ids 4 and 7, only 4 gets true. A third one with damage 20 gets false.
        foreach (var other in Buffs)
            if (other.DamageOfMeeting > buff.DamageOfMeeting || other.DamageOfMeeting == buff.DamageOfMeeting && other.BuffId < buff.BuffId) return false;
        return true;
    }

    /// <summary>
    /// One buff that forbids triggering the grid silences this event for the whole carrier,
    /// including buffs that would allow it.
    /// </summary>
    public List<DisplayActionBase>? OnStaySlot(MapSlotCoordinate coordinate, BattleModel model) => CheckAbleToTriggerGrid()
        ? Ask((ownerPlayer, coordinate, model), static (buff, at) => buff.OnStaySlot(at.ownerPlayer, at.coordinate, at.model))
        : null;

    /// <summary>
    /// The buffs get the same DamageData in turn, so each one sees what the older ones have made of
    /// it.
    /// </summary>
    public List<DisplayActionBase>? ConvertDamageData(DamageData damage) =>
        Ask((damage, ownerPlayer), static (buff, at) => buff.ConvertDamageData(at.damage, at.ownerPlayer));

    public List<DisplayActionBase>? OnTakeDamage(DamageData damage, BattleModel model) =>
        Ask((ownerPlayer, damage, model), static (buff, at) => buff.OnTakeDamage(at.ownerPlayer, at.damage, at.model));

    /// <summary>
    /// The model may be null here and is passed on as it is, so a buff's hook has to cope without
    /// it.
    /// </summary>
    public List<DisplayActionBase>? OnReceiveHeal(DamageData damage, BattleModel? model) =>
        Ask((ownerPlayer, damage, model), static (buff, at) => buff.OnReceiveHeal(at.ownerPlayer, at.damage, at.model));

    /// <summary>
    /// The player comes from the caller and need not be the holder, unlike in the hooks that pass
    /// ownerPlayer.
    /// </summary>
    public List<DisplayActionBase>? OnPlayerPreDeath(PlayerBase player, BattleModel model, DamageData damage) =>
        Ask((player, model, damage), static (buff, at) => buff.OnPlayerPreDeath(at.player, at.model, at.damage));

    /// <summary>
    /// The whole payment is passed, so that a buff can tell by manaSource which income to answer.
    /// </summary>
    public List<DisplayActionBase>? OnGetMana(ModifyManaDA modifyManaData, BattleModel model) =>
        Ask((ownerPlayer, modifyManaData, model), static (buff, at) => buff.OnGetMana(at.ownerPlayer, at.modifyManaData, at.model));

    public List<DisplayActionBase>? OnUseCard(UsingCardInput input, BattleModel model, bool isFromDeck) =>
        Ask((ownerPlayer, input, model, isFromDeck), static (buff, at) => buff.OnUseCard(at.ownerPlayer, at.input, at.model, at.isFromDeck));

    /// <summary>
    /// The holder isn't passed along; a buff that needs them has to go through its own carrier.
    /// </summary>
    public List<DisplayActionBase>? OnAnyPlayerUsingCard(UsingCardInput input, BattleModel model) =>
        Ask((input, model), static (buff, at) => buff.OnAnyPlayerUsingCard(at.input, at.model));

    /// <summary>
    /// A null answer doesn't mean that nothing happened: EnhanceCardBuffBase changes the card
    /// inside the hook and returns null.
    /// </summary>
    public List<DisplayActionBase>? OnDrawCardFromDeck(AbstractZarnCardBase card, BattleModel model) =>
        Ask((ownerPlayer, card, model), static (buff, at) => buff.OnDrawCardFromDeck(at.ownerPlayer, at.card, at.model));

    /// <summary>
    /// Kept apart from drawing, so that a buff can treat gained cards differently, as
    /// ReduceCostBuff does.
    /// </summary>
    public List<DisplayActionBase>? OnGetAdditionCard(AbstractZarnCardBase card, BattleModel model) =>
        Ask((ownerPlayer, card, model), static (buff, at) => buff.OnGetAdditionCard(at.ownerPlayer, at.card, at.model));

    public List<DisplayActionBase>? OnDiscard(AbstractZarnCardBase card) =>
        Ask((ownerPlayer, card), static (buff, at) => buff.OnDiscard(at.ownerPlayer, at.card));

    public List<DisplayActionBase>? OnPlayerDeath(PlayerBase player, BattleModel model) =>
        Ask((player, model), static (buff, at) => buff.OnPlayerDeath(at.player, at.model));
}
