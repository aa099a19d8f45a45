/*
 * Builds sample screens for the sign-up popup and the two kinds of notice, at a fixed time. The
 * steps share the held season data and change it as they go: the reminder adds a match for the
 * player, and the last step moves its round into the past. They therefore have to run in order.
 */
using static Morvia.Game.Relay.Operations.KnockoutSetNotifyFlagRequest;

namespace ZarnGame.Client;

/// <summary>The sign-up and the notices.</summary>
public sealed class KnockoutSignUpScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld, new DateTime(2026, 1, 1, 12, 56, 0));
        KnockoutUI.Held!.fairFightData = new() { rank = 12, score = 5 };
        Manager.PopupDirectly<NewKnockoutSignUpPopUp>();
        Step("no place", () => Manager.ClosePopupDirectly<NewKnockoutSignUpPopUp>(() =>
            Manager.PopupDirectly<KnockoutAnimLoginPopUp>()!.SetData(0, KnockoutUI.Held, EKONotifyFlagType.Sign)));
        Step("reminder", () =>
        {
            KnockoutUI.Held.AddOrUpdateFight(new(0, 1, 0)
            {
                status = EKnockoutGameStatus.CanBePerform, leftPlayerKey = KnockoutUI.OwnKey,
                leftPlayerStatus = EKnockoutFightPlayerStatus.HasPlayer, rightPlayerStatus = EKnockoutFightPlayerStatus.HasPlayer,
            });
            Remind();
        });
        Step("match waits", () =>
        {
            // With the start two minutes before now, the same call to Remind meets a round that
            // has begun instead of one to come.
            KnockoutUI.Held.GetTimeRule(EKnockoutFunction.Fight, 1)!.startTime = KnockoutUI.Now.AddMinutes(-2);
            Remind();
        });

        void Remind() => Manager.GetPopup<KnockoutAnimLoginPopUp>().SetData(0, KnockoutUI.Held, EKONotifyFlagType.NearFight);
    }
}
