/*
 * Draws a hero's tile and decides what a press on it does. InitData in the base class calls SetUI,
 * which settles the hero's kind first, because the portrait, cover, button and bar all depend on
 * it. The base class then reports presses through OnClick and WhilePressed, where CanBeChosen and
 * the panel state pick between choosing the hero and opening its popup.
 */
using Engine;
using static ZarnGame.Client.NewCardDeckPanel;

namespace ZarnGame.Client;

/// <summary>A hero's tile in the collection. While a deck's hero is chosen, a click chooses it and a hold opens its popup.</summary>
public class CharCardInDeckPanel : CollectionTile
{
    private const float PRESS_SHOW_INFO_SECOND = 0.3f;

    [Part] private GeneralCharCard generalCharCard = null!;

    /// <summary>Counts the pieces towards the next level, or towards the activation of a hero that isn't playable yet.</summary>
    [Part] private PieceProgressBarPanel myBar = null!;
    [Part] private ButtonAnimationComponent chooseButton = null!;

    private bool CanBeChosen => panelState == CardDeckPanelState.ChooseChar && uICardType == EUICardType.OwnedCharacter;

    public void OnClick_Choose() => parentPanel.FinishChooseChar(CardID);

    protected override void SetUI()
    {
        var hero = myController.cardInfo;
        // Splits show-only heroes by pieces of progress: level 0 becomes ToBeOpen, a higher level
        // ToBeOpenOwnedButNotActivate. This changes the tile's kind only, not the controller's.
        if (myController.cardExcel.functionalType == ECardFunctionalType.OnlyForShow && uICardType != EUICardType.OwnedCharacter)
            uICardType = hero.CardLevel == 0 ? EUICardType.ToBeOpen : EUICardType.ToBeOpenOwnedButNotActivate;
        var isActive = uICardType == EUICardType.OwnedCharacter;

        generalCharCard.InitBasicImage(myController.cardExcel, showActiveCard: isActive, useGrayShader: true, setGray: !isActive);
        generalCharCard.InitDecoration(CardID, hero.CardLevel, showName: true, showLevel: isActive);
        if (isActive) generalCharCard.InitialInCharCardInfo(CardID, hero.CardLevel);
        else ShowUnlockCover();

        chooseButton.Object.Active = CanBeChosen;
        // A hero at level 0 has no bar, and neither does any hero outside the Normal state.
        myBar.Object.Active = panelState == CardDeckPanelState.Normal && hero.CardLevel > 0;
        if (myBar.Object.Active) SetBar(isActive);
    }

    protected override void OnClick()
    {
        if (CanBeChosen) OnClick_Choose();
        else ShowInfoPanel();
    }

    protected override void WhilePressed()
    {
        // ShowInfoPanel ends the press, so the popup opens once, and the release after a hold of
        // more than 0.3 seconds doesn't also choose the hero.
        if (panelState == CardDeckPanelState.ChooseChar && pressSeconds > PRESS_SHOW_INFO_SECOND) ShowInfoPanel();
    }

    private void SetBar(bool isActive)
    {
        // The maximum is handled first and returns, so no next-level requirement is read for it.
        if (isActive && myController.IsMaxLevel())
        {
            myBar.UpdateMaxBar();
            return;
        }
        myController.cardInfo.GetProgressBarUseParams(out _, out int pieces, out int required);
        // The level-up flag needs an active hero whose next level is open to the player; the last
        // argument marks a hero still to be activated.
        myBar.UpdateBar(pieces, required, isActive && myController.cardInfo.IsNextLevelOpenTo(Player.playerDBEntity!), !isActive);
    }
}
