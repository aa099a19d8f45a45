/*
 * Shows the popups one after another. Each step closes the popup left by the step before and opens
 * its own from the close callback, so two never overlap. The type named in a step must therefore
 * match the popup before it, and changing the order means changing those types.
 */
using static ZarnGame.Client.GetSingleCardPanel.ShowBeforeOrAfterDataUpdate;

namespace ZarnGame.Client;

/// <summary>The popups for a new card, a completed hero and a new account level, and the wonders at a power.</summary>
public sealed class CardGainsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        Reveal(cardID: 4, pieces: 6);
        Step("hero", () => Manager.ClosePopupDirectly<GetSingleCardPanel>(() => Reveal(cardID: 1031, pieces: 13)));
        Step("account level", () => Manager.ClosePopupDirectly<GetSingleCardPanel>(() => new PlayerLevelUpFeature().OnLevelUp(7)));
        Step("wonder power", () => Manager.ClosePopupDirectly<PlayerLevelUpPopup>(() => new InfoPopupManager().PopupPanel("WonderPower", "4")));
        Step("plain", () => Manager.ClosePopupDirectly<CardAttributeInfoPanel>(() => Manager.Popup<LevelUpPanel>()));
    }

    /// <summary>
    /// Init comes before the popup is opened, because GetSingleCardPanel starts its reveal on
    /// showing only if Init has asked for one.
    /// </summary>
    private void Reveal(int cardID, int pieces)
    {
        Manager.GetPopup<GetSingleCardPanel>().Init(cardID, pieces, closePopupCallBack: null, ShowBeforeDataUpdate);
        Manager.PopupDirectly<GetSingleCardPanel>();
    }
}
