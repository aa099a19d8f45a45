/*
 * Init draws the tile from an owned card, and a click offers to request that card or to open its
 * info. The player's data must be loaded before Init, which reads the arena level.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A card that the player may ask for, with its pieces and with what a request brings.</summary>
public class CardInCardRequestPre : UnionCardFace
{
    [Part] public Text levelText = null!;
    [Part] public Text gainText = null!;
    [Part] public SceneObject lvBgObject = null!;
    [Part] public PieceProgressBarPanel progressBar = null!;

    public void Init(CardDBEntity card)
    {
        var isActive = !card.ThisIsCharCardAndNotActiveYet();
        var arena = Player.playerDBEntity!.ArenaLV;
        ShowFace(card, showsName: true, isActive);
        levelText.Content = UnionTexts.Get("CardLevel", card.CardLevel);
        lvBgObject.Active = isActive;
        // Needs ShowFace to have run, as that sets cardData from the card.
        gainText.Content = $"+{cardData!.rarityType.RequestLimit(arena)}";
        card.GetProgressBarUseParams(out bool isNormalBar, out int pieces, out int required);
        // A negative requirement stands for no further level, so there is no ratio to draw.
        if (required < 0) progressBar.UpdateMaxBar();
        else progressBar.UpdateBar(pieces, required, canLevelUp: isNormalBar, alwaysUseWhiteBar: !isNormalBar);
    }

    public void OnClick_Card()
    {
        // Copied because the tile may be given another card while the menu is open, and the
        // buttons must keep the one clicked.
        var id = cardID;
        ClickPlayerSubPanel.Open(
        [
            new SubMenuButton(SubMenuButtonType.RequestCard, _ => ConnectionController.Instance.SendUnionAskCardRequestNew(id)),
            new SubMenuButton(SubMenuButtonType.CardInfo, _ => CardInfoPopups.Open(id, CardDeckPanelState.EditDeck)),
        ]);
    }
}
