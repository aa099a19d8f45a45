/*
 * Waits as a secret on its holder and answers a hit by robbing the attacker's deck. OnTakeDamage
 * finds the attacker, spends the secret, lets the attacker's own secret against robbery answer,
 * and then queues one robbing action per card.
 */
namespace ZarnGame;

/// <summary>A player who hits the holder loses their next cards to the holder.</summary>
public class PickpocketSecretBuff : DirectDamageDefenseSecretBuff
{
    private const float Points = 50;

    private readonly int getCardCount;
    /// <summary>The level of the card that set it.</summary>
    private readonly int buffLevel;

    public PickpocketSecretBuff(int getCardCount, int buffLevel)
    {
        this.getCardCount = getCardCount;
        this.buffLevel = buffLevel;
        buffType = EBuffType.Pickpocket;
    }

    public override List<DisplayActionBase>? OnTakeDamage(PlayerBase player, DamageData damage, BattleModel model)
    {
        if (!CheckToActivate(model.TurnOwner, player.playerIndex, damage)) return [];
        // An attacker who can't be found or has no cards leaves the secret in place for a later
        // hit.
        if (FindAttacker(damage, model) is not { } victim || victim.IsSlotDeckEmpty()) return [];

        List<AbstractZarnCardBase> cards = [.. victim.slotDeck.deck];
        var actions = new List<DisplayActionBase> { new PerformanceDA("Shock", player.playerIndex, withTrigger: true) };
        // Removal comes before the robbery check, so the secret is spent even if the attacker's
        // own secret blocks the theft.
        actions.AddRange(OnRemoveSelf(model));
        var isAllowed = CheckAbleToRob(victim, model, player.playerIndex, out var answer);
        actions.AddRange(answer);
        // Take stops at the deck's end, so a count of 3 against 2 cards gives two actions.
        if (isAllowed) actions.AddRange(cards.Take(getCardCount).Select(card => Rob(card, victim, player)));
        return actions;
    }

    // Each action takes the card that is on top when it runs.
    private RobOneCardFromTargetSlotDeckTopDA Rob(AbstractZarnCardBase card, PlayerBase victim, PlayerBase holder)
    {
        // The robbed card keeps the secret's level unless its lowest existing level is higher:
        // level 1 against a lowest of 3 gives 3.
        var lowest = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(card.cardBaseExcel!.id)?.cardLevel ?? 1;
        return new(victim.playerIndex, holder.playerIndex, Math.Max(buffLevel, lowest), ECardGetType.Robber);
    }

    /// <summary>Uses up the target's secret against robbery.</summary>
    public static bool CheckAbleToRob(PlayerBase targetPlayer, BattleModel model, int casterIndex, out List<DisplayActionBase> checkAntiRobDA) =>
        !targetPlayer.buffCarrier.CheckAntiRobbery(casterIndex, model, out checkAntiRobDA);

    public override string GetRealDesc(bool isSecret, PlayerBase? player) => isSecret ? base.GetRealDesc(true, player) : RowText(getCardCount);

    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) => Points;
}
