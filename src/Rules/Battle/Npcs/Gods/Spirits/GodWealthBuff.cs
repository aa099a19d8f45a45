/*
 * Hands its holder copies of one card from their deck on arrival, and afterwards enlarges the mana
 * amounts that reach OnGetMana. The copies come as GainOneCardDA actions, while the mana bonus is
 * written directly into the action passed in.
 */
namespace ZarnGame;

/// <summary>Copies the next found card, and raises what its holder gains in mana.</summary>
public class GodWealthBuff : GodBuffBase
{
    private readonly int manaBuffValue;
    private readonly int duplicateCardLv;
    private readonly int duplicateCardCount;

    public GodWealthBuff(int casterIndex, int roundCount, int manaBuffValue, int duplicateCardLv, int duplicateCardCount)
        : base(roundCount, casterIndex)
    {
        godKey = EGodType.Wealth;
        utilityType = EBuffUtilityType.PositiveSpirit;
        this.manaBuffValue = manaBuffValue;
        this.duplicateCardLv = duplicateCardLv;
        this.duplicateCardCount = duplicateCardCount;
    }

    protected override int PointsPerThreeRounds => 40;

    /// <summary>The turn's income has come already.</summary>
    protected override bool CountsCurrentTurn(int holder) => false;

    public override List<DisplayActionBase>? OnAddThis(BattleModel model, int playerIndex)
    {
        // Copies of the card that brings this spirit would breed more of them.
        var copied = model.players[playerIndex].slotDeck.deck.Find(static card => card is not GodWealthCard);
        // The deck is empty or holds nothing but GodWealthCard, so there is nothing to copy.
        if (copied == null) return null;
        var cardId = copied.cardBaseExcel!.id;
        // The lowest level for which the card has a row; 0 if it has none, which leaves the choice
        // to duplicateCardLv.
        var leastLevel = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(cardId)?.cardLevel ?? 0;
        // Never asks for a level below the card's first row: with a least level of 3 and a
        // duplicateCardLv of 1, the copies are level 3. A count of 0 gives an empty list, and a
        // negative one makes Range throw.
        return [.. Enumerable.Range(0, duplicateCardCount).Select(_ => new GainOneCardDA(
            playerIndex, cardId, Math.Max(leastLevel, duplicateCardLv), ECardGetType.Card, targetIndex: -1, canGetMoreCards: true,
            closeAnimation: false))];
    }

    public override List<DisplayActionBase>? OnGetMana(PlayerBase player, ModifyManaDA modifyManaData, BattleModel model)
    {
        // A gain of 10 with a bonus of 50 becomes 15. The multiplication must come first, since
        // manaBuffValue / 100 alone is an integer division and gives 0 below 100.
        modifyManaData.displayManaValue += modifyManaData.displayManaValue * manaBuffValue / 100;
        return [new GodActiveDA(player.playerIndex, buffId, this)];
    }

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        string.Format(base.GetRealDesc(player, dataModel), manaBuffValue, "");
}
