/*
 * Shows a veteran's own achievements, then the medal wall in the form used for another player,
 * then a single medal. The wall step first grants two SoloTop10 medals, the same medal that the
 * last step explains with its total.
 */
namespace ZarnGame.Client;

/// <summary>A veteran's achievements and medals.</summary>
public sealed class MedalsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        var popup = Manager.PopupDirectly<AchievementPopup>()!;
        popup.SetData(null, isMe: true);
        Step("wall", () =>
        {
            var timed = new SingleFinalRewardData { rewardType = FinalRewardType.Medal, stringParam = "SoloTop10", quantity = 2 };
            var player = Player;
            new ApplyFinalRewardGOP(timed).execute(player);
            popup.SetData(player.playerMedals, isMe: false);
        });
        Step("medal", () => Manager.PopupDirectly<MedalInfoPopup>()!.SetData(MedalExcelManager.Instance.GetDataByID("SoloTop10")!, -1));
    }
}
