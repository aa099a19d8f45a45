/*
 * Logs in as a veteran, puts the lobby's crown chest button on the canvas and gives it the
 * player's crown mission. The steps then show the popup with the mission, with a pass and without
 * a mission. OpenInfo takes chest and mission from the button, so SetData has to run before it.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The crown chest's button and popup, with and without a crown mission.</summary>
public sealed class CrownChestScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        var button = SceneObject.Instantiate(StaticDataGetter.LoadUI(nameof(MainPanel_CrownChestButton)), Canvas.Transform)
            .GetComponent<MainPanel_CrownChestButton>()!;
        button.Object.Rect.AnchoredPosition = new(-600, 240);
        button.Transform.SiblingIndex = 1;
        // Throws if the account has no crown mission, so the chosen account stage must bring one.
        var mission = Player.missionController!.GetMissionsByType(EMissionType.CrownChest).Values.First();
        button.SetData(mission);
        Step("info", OpenInfo);
        Step("pass", () =>
        {
            var player = Player;
            (player.subscriptionContainer ??= new()).AddOneSubscription(new()
            {
                paymentId = GameDefinitions.Instance.SUBSCRIPTION_FIRST, OrderId = "pass",
                StartTime = TimeControl.GetNowTime().Date, expireTime = TimeControl.GetNowTime().AddDays(9),
            });
            // The button checks the pass only within SetData, so it needs the mission again after
            // the subscription is added.
            button.SetData(mission);
            OpenInfo();
            Manager.GetPopup<ChestInfoForCrownPanel>().Onclick_DetailInfoPanel();
        });
        Step("no mission", () =>
        {
            button.SetData(null);
            OpenInfo();
        });

        void OpenInfo() => Manager.PopupDirectly<ChestInfoForCrownPanel>()!.InitWithCrownMission(button.infoAnchor, button.GetChestData(), button.mission);
    }
}
