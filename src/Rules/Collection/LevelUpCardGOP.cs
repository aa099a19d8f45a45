/*
 * Works out what a level-up costs, tests whether the player can pay, and then carries it out. The
 * check finds the card, sums the steps from its level to the target and builds a reward list in
 * which prices are negative. Apply relies on the card and target level that the check stored, so a
 * check must come first. One reward operation then books experience and prices together.
 */
namespace ZarnGame;

/// <summary>
/// Raises an owned card or hero by one or more levels, for pieces, gold and souls. Screens read the costs after a check; they are
/// also filled when the player can't pay.
/// </summary>
public class LevelUpCardGOP(int cardId, int levelOffset) : GameOPBase
{
    public CardDBEntity? ownCard { get; private set; }
    public int toLevel { get; private set; }
    public int cumulatedRequirePiece { get; private set; }
    public int totalAccquireEXP { get; private set; }

    // Before and after the subscription's discount.
    public int cumulatedRequireMoney_ori { get; private set; }
    public int cumulatedRequireSoul_ori { get; private set; }
    public int cumulatedRequireMoney { get; private set; }
    public int cumulatedRequireSoul { get; private set; }

    /// <summary>The experience gained and the prices paid; <c>null</c> until a check has succeeded.</summary>
    public List<SingleFinalRewardData>? listOfReward { get; private set; }

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (playerData.playerCard?.GetValueOrDefault(cardId) is not { } card) return GameOPResultCode.CantFindCardError;
        ownCard = card;
        // Adds in long and clamps, so level 10 with an offset of 2147483647 becomes 2147483647
        // instead of wrapping to a negative level.
        toLevel = int.CreateSaturating((long)card.CardLevel + levelOffset);
        // A card without a table row gets the same code as a card the player doesn't own, but
        // ownCard and toLevel are already set.
        if (card.cardExcel is not { rarityType: var rarity }) return GameOPResultCode.CantFindCardError;
        if (card.CardLevel >= toLevel) return GameOPResultCode.NowCardLevelLagerThanDesrieLv;
        var costs = CardLevelUpExcelManager.Instance;
        // A target without a row ends here, before the sums walk the levels, which keeps a clamped
        // int.MaxValue out of their loop.
        if (costs.getDataByRarityLv(rarity, toLevel) is not { } target) return GameOPResultCode.LevelUpCardErrorMaxLv;

        var discount = Subscription_DiscountForLevelUpCardGOP.FactorFor(playerData);
        cumulatedRequirePiece = costs.GetCumulatedPieceOffset(rarity, card.CardLevel, toLevel);
        cumulatedRequireMoney_ori = costs.GetCumulatedMoneyOffset(rarity, card.CardLevel, toLevel);
        cumulatedRequireSoul_ori = costs.GetCumulatedSoulOffset(rarity, card.CardLevel, toLevel);
        // The cast drops the fraction: 105 at a factor of 0.5 is 52.5 and costs 52. Pieces get no
        // discount.
        cumulatedRequireMoney = (int)(cumulatedRequireMoney_ori * discount);
        cumulatedRequireSoul = (int)(cumulatedRequireSoul_ori * discount);
        totalAccquireEXP = costs.GetCumulatedAcquireEXP(rarity, card.CardLevel, toLevel);

        var account = playerData.playerDBEntity!;
        // If several things are short, the first test that fails decides the code: pieces, money,
        // souls, then account level.
        if (card.CardPiece < cumulatedRequirePiece) return GameOPResultCode.LevelUpCardErrorNoPiece;
        if (account.AccountMoney < cumulatedRequireMoney) return GameOPResultCode.LevelUpCardErrorNoMoney;
        if (account.AccountSoul < cumulatedRequireSoul) return GameOPResultCode.LevelUpCardErrorNoSoul;
        if (account.AccountLevel < target.acquireAccountLevel) return GameOPResultCode.LevelUpCardErrorAccountLvNotEnough;

        listOfReward =
        [
            new() { rewardType = FinalRewardType.Experience, quantity = totalAccquireEXP },
            new() { rewardType = FinalRewardType.SpecificCard, intParam = cardId, quantity = -cumulatedRequirePiece },
            new() { rewardType = FinalRewardType.Money, quantity = -cumulatedRequireMoney },
            new() { rewardType = FinalRewardType.Soul, quantity = -cumulatedRequireSoul },
        ];
        return GameOPResultCode.Success;
    }

    /// <summary>
    /// Without a successful check there is no list, and an empty one is applied.
    /// </summary>
    public virtual void ApplyReward(PlayerData playerData) => new ApplyFinalRewardGOP(listOfReward ?? []).execute(playerData);

    protected override void Apply(PlayerData playerData)
    {
        ownCard!.CardLevel = toLevel;
        ApplyReward(playerData);
    }
}
