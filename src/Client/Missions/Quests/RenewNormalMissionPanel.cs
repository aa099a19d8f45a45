/*
 * Asks whether a daily mission may be swapped and sends the request on consent. The caller opens
 * the popup and then calls SetData, which stores the mission's key and the way of payment for the
 * later click. Price and CanPay are read anew on each use, so a click checks the balance of that
 * moment.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Asks before a daily mission is swapped, for free or for diamonds.</summary>
public class RenewNormalMissionPanel : UIPopupBase
{
    private const float ErrorSeconds = 1.5f;

    [Part] public SceneObject freeRenewPanel = null!;
    [Part] public ButtonAnimationComponent diamondRenewButton = null!;
    [Part] public Text freeRenewText = null!;
    [Part] public Text diamondCost = null!;
    [NotCopied] private int missionKey;
    [NotCopied] private bool isUsingDiamond;

    public override bool AutoHideByBlackBackground => false;

    private static int Price => GameDefinitions.Instance.RENEW_MISSION_DIAMOND_COST;

    private static bool CanPay => Player.playerDBEntity!.AccountDiamond >= Price;

    public void SetData(PlayerMissionDBEntity mission, bool isUsingDiamond)
    {
        missionKey = mission.Key;
        this.isUsingDiamond = isUsingDiamond;
        freeRenewPanel.Active = !isUsingDiamond;
        diamondRenewButton.Object.Active = isUsingDiamond;
        // May stay clickable without enough diamonds; the click then shows the error instead of
        // sending.
        diamondRenewButton.SetInteractableAndGrey(CanPay || GameDefinitions.Instance.ALWAYS_CLICKABLE_WHEN_DIAMOND_NOT_ENOUGH);
        freeRenewText.Content = string.Format(QuestLook.Text("FreeRenewText"), mission.GetMissionName());
        diamondCost.Content = $"{Price}";
    }

    public void OnClick_SendRenewNormalMission()
    {
        // A free swap passes whatever the balance; a paid one needs at least the price, so 10
        // diamonds suffice for a price of 10.
        if (CanPay || !isUsingDiamond) ConnectionController.Instance.SendRenewNormalMissionRequest(missionKey, isUsingDiamond);
        else Screens.ShowErrorMessage(GameOPResultCode.NotEnoughDiamondError, ErrorSeconds);
    }

    public void OnClick_Cancel() => Screens.ClosePopupDirectly<RenewNormalMissionPanel>();
}
