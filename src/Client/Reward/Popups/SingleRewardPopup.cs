/*
 * Fills one picture, a title and a count, either for a chest or for a decoration, and closes on
 * the player's confirmation. The callback given to SetSingleReward is kept in AfterConfirm and
 * handed to Screens on closing, so it is not invoked here. Subclasses can supply their own
 * callback through that parameter.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Announces a chest or a decoration. Only its button and the back key close it.</summary>
public class SingleRewardPopup : UIPopupBase
{
    [Part] public Text txtTitle = null!;
    [Part] public Image img_chest = null!;
    [Part] public Text txtNum = null!;
    [NotCopied] private Action? AfterConfirm;

    public override bool AutoHideByBlackBackground => false;

    public void SetSingleReward(ChestDBEntity chest, Action? AfterConfirm = null)
    {
        this.AfterConfirm = AfterConfirm;
        // A chest type without a table row keeps the picture that the image already has.
        if (chest.mainExcel is { } type) img_chest.Sprite = StaticDataGetter.LoadUIChestSprite(type.closeImageName);
        txtTitle.Content = Localizer.GetLocalization("UIReward", "Congratulations");
        txtNum.Content = "";
    }

    public void SetAsHomeland(string decoID, int combineNum)
    {
        if (HomeLandFacilityExcelManager.Instance.GetDataByID(decoID) is { } facility)
            AsyncDataGetter.Load_Homeland_Facility_IconWithAsync(facility.UIImage, RewardWidgets.Into(img_chest));
        txtTitle.Content = Localizer.GetLocalization("UIHomeland", "Reward");
        txtNum.Content = Counts.Times(combineNum);
    }

    /// <summary>
    /// GetType() names the runtime class, so a subclass such as SingleRewardClickOkToGetPopup
    /// closes itself and not a popup of this base class.
    /// </summary>
    public void Onclick_Out() => Screens.ClosePopupDirectly(GetType(), AfterConfirm);

    public override void OnPress_SmartphonePrev() => Onclick_Out();

    protected override void ForgetCaller() => AfterConfirm = null;
}
