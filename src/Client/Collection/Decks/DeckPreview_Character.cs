/*
 * Shows a deck's hero with level, decoration and progress towards the next level. SetData also
 * fills the inherited fields, from which a click builds the card for the info popup.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The hero of a deck preview.</summary>
public class DeckPreview_Character : CardClickFunc
{
    /// <summary>Switch it off for other players' heroes.</summary>
    [Part] public PieceProgressBarPanel progress = null!;
    [Part] private GeneralCharCard generalCharCard = null!;
    [Part] private SceneObject invalidImage = null!;
    [Part] private SceneObject specialCardTag = null!;

    public void SetData(CardDBEntity hero, bool showName = true, bool isValid = true, bool CheatingForSingleBattle = false)
    {
        invalidImage.Active = !isValid;
        cardData = hero.cardExcel;
        cardID = hero.CardID;
        level = hero.CardLevel;
        piece = hero.CardPiece;
        this.CheatingForSingleBattle = CheatingForSingleBattle;
        generalCharCard.InitBasicImage(cardID, showActiveCard: true);
        generalCharCard.InitDecoration(cardID, level, showName, showLevel: true);
        hero.GetProgressBarUseParams(out _, out int pieces, out int required);
        // A negative requirement selects the full bar of a hero with nothing left to collect for.
        // Otherwise the flag needs both enough pieces and a next level that is open to the player:
        // 10 of 10 pieces still give false while that level is closed.
        if (required < 0) progress.UpdateMaxBar();
        else progress.UpdateBar(pieces, required, pieces >= required && hero.IsNextLevelOpenTo(Player.playerDBEntity!), false);
        ShowHideSpecialTag(false);
    }

    public void ShowHideSpecialTag(bool showOrHide) => specialCardTag.Active = showOrHide;

    public int GetLV() => level;
}
