namespace Morvia.Game.EntityData;

// Level-up queries. A card without a table row can't be raised.
public partial class CardDBEntity
{
    private static int MinPiece => GameDefinitions.Instance.MIN_PIECE_TO_ACTIVATE_CHAR_CARD;

    private CardLevelUpExcelEntity? NextLevel =>
        cardExcel is { } card ? CardLevelUpExcelManager.Instance.GetNextLevelDataByRarityLv(card.rarityType, CardLevel) : null;

    private bool IsCharacter => cardExcel?.cardType == ECardType.Character;

    public bool CanLevelUP(PlayerDBEntity owner) => ReachableLevel(owner, CardLevel + 1) > CardLevel;

    /// <summary>The level that the player can pay for at once, but at least the next one.</summary>
    public int ReturnHighestLvToLevel(PlayerDBEntity owner) => Math.Max(ReachableLevel(owner, int.MaxValue), CardLevel + 1);

    public bool CanLvUpAndHasNotShowLvUpHint(PlayerDBEntity owner) => CanLevelUP(owner) && lastLvSeenCanLevelUpHint < CardLevel;

    /// <summary>Whether the owner's own level allows the card its next level, whatever that costs.</summary>
    public bool IsNextLevelOpenTo(PlayerDBEntity owner) => !(NextLevel?.acquireAccountLevel > owner.AccountLevel);

    /// <summary>More pieces are of no use to the card.</summary>
    public bool IsAtTopLevel => cardExcel is not null && NextLevel is null;

    public bool ThisCardIsMinLevel() =>
        cardExcel is { } card && CardLevelUpExcelManager.Instance.getMinLvDataByRarity(card.rarityType)?.lv == CardLevel;

    // The offset stands for pieces that are still on their way to the player.

    public bool CardHasMinPiece(int cardPieceOffset = 0) => CardPiece + cardPieceOffset >= MinPiece;

    public bool IsCardNotActiveYet(int cardPieceOffset = 0) => ThisCardIsMinLevel() && !CardHasMinPiece(cardPieceOffset);

    public bool ThisIsCharCardAndNotActiveYet(int cardPieceOffset = 0) => IsCardNotActiveYet(cardPieceOffset) && IsCharacter;

    public bool ThisIsActiveCharCardAndAtBaseLevel(int cardPieceOffset = 0) =>
        IsCharacter && ThisCardIsMinLevel() && CardHasMinPiece(cardPieceOffset);

    /// <summary>What the bar of the card's pieces shows.</summary>
    /// <param name="showRequire">-1 when there is no next level.</param>
    public void GetProgressBarUseParams(out bool useNormalProgress, out int showPiece, out int showRequire, int pieceOffset = 0)
    {
        ShowProgress(NextLevel?.requireCardPiece ?? -1, pieceOffset, out useNormalProgress, out showPiece, out showRequire);
    }

    /// <summary>The same for several levels at once.</summary>
    public void GetProgressBarUseParamsToDesireLv(int desireLv, out bool useNormalProgress, out int showPiece, out int showRequire, int pieceOffset = 0)
    {
        var require = cardExcel is { } card ? CardLevelUpExcelManager.Instance.GetCumulatedPieceOffset(card.rarityType, CardLevel, desireLv) : 0;
        ShowProgress(require, pieceOffset, out useNormalProgress, out showPiece, out showRequire);
    }

    private void ShowProgress(int require, int pieceOffset, out bool useNormalProgress, out int showPiece, out int showRequire)
    {
        showPiece = CardPiece + pieceOffset;
        showRequire = require;
        useNormalProgress = !ThisIsCharCardAndNotActiveYet(pieceOffset);
        if (!useNormalProgress)
        {
            showRequire = MinPiece;
        }
        else if (IsCharacter && ThisCardIsMinLevel())
        {
            // The pieces spent on activating the character are not shown.
            showPiece = Math.Max(0, showPiece - MinPiece);
            showRequire = Math.Max(-1, require - MinPiece);
        }
    }

    /// <summary>The highest level up to the limit that the player's pieces, gold and souls pay for; the current level if none.</summary>
    private int ReachableLevel(PlayerDBEntity owner, int limit)
    {
        if (cardExcel is not { cardType: ECardType.Normal or ECardType.Character } card) return CardLevel;
        int pieces = 0, money = 0, souls = 0, level = CardLevel;
        while (level < limit && CardLevelUpExcelManager.Instance.getDataByRarityLv(card.rarityType, level + 1) is { } step)
        {
            pieces += step.requireCardPiece;
            money += step.requireMoney;
            souls += step.requireSoul;
            // Legendary battle cards share the cost rows of legendary heroes.
            var canPay = IsCharacter || card.rarityType is CardRarityType.legendary or CardRarityType.legendary_night
                ? owner.AccountSoul >= souls && owner.AccountLevel >= step.acquireAccountLevel
                : owner.AccountMoney >= money;
            if (CardPiece < pieces || !canPay) break;
            level++;
        }
        return level;
    }
}
