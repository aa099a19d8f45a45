using static Morvia.Game.Relay.Operations.KnockoutSetNotifyFlagRequest;

namespace ZarnGame.Client;

/// <summary>The sign-up and the two notices.</summary>
public sealed class KnockoutSignUpScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld, new DateTime(2026, 1, 1, 12, 56, 0));
        KnockoutUI.Held!.fairFightData = new() { rank = 12, score = 5 };
        Manager.PopupDirectly<NewKnockoutSignUpPopUp>();
        Step("no place", () => Manager.ClosePopupDirectly<NewKnockoutSignUpPopUp>(() =>
            Manager.PopupDirectly<KnockoutAnimLoginPopUp>()!.SetData(0, KnockoutUI.Held, EKONotifyFlagType.Sign)));
        Step("reminder", () => Manager.GetPopup<KnockoutAnimLoginPopUp>().SetData(0, KnockoutUI.Held, EKONotifyFlagType.NearFight, new() { fightTier = 1 }));
    }
}
