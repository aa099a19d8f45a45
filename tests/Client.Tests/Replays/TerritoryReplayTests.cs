/*
 * Plays a territory war popup whose requests are caught in a list, so that the test decides when
 * an answer arrives and counts how often the popup asks.
 */
using Engine;

namespace ZarnGame;

public sealed class TerritoryReplayTests
{
    [Fact]
    public void ALateAnswerIsKeptForItsOwnStageAndOnlyAnswersAreCached()
    {
        using var host = new HeadlessHost();
        GameWorld.Enter();
        var manager = InterfaceScene.MakeManager(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        var popup = manager.GetPopup<TerritoryReplayPopup>();
        List<(int Stage, Action<GetTerritoryReplayResponse> Answer)> asked = [];
        popup.RequestReplayList = (key, answer) => asked.Add((key.Stage, answer));
        popup.SetData(new() { stageDBEntities = [new() { Key = 7 }, new() { Key = 8 }] });
        manager.PopupDirectly<TerritoryReplayPopup>();
        host.Wait(0.5);

        popup.stageFilter.Choose(1);
        asked[0].Answer(new(GameOPResultCode.Success, [SampleReplays.Entry(1)], new() { [1] = [120, -1] }));
        // The answer for stage 7 came while stage 8 was chosen, so the popup must go on waiting
        // for stage 8.
        Assert.True(popup.connectingImage.Active);

        popup.stageFilter.Choose(0);
        // The late answer was kept under stage 7; its -1 is shown as a dash.
        Assert.Equal(["120", "-"], host.Find<TerritoryReplayPanel>().playerList.Shown.Select(static player => player.resultText.Content));
        popup.stageFilter.Choose(1);
        Assert.Equal([7, 8, 8], asked.Select(static request => request.Stage));

        host.Wait(11);
        popup.stageFilter.Choose(0);
        Assert.Equal(4, asked.Count);

        // With the clock set back an hour, a kept answer seems to come from the future, and it
        // must not count as fresh.
        TimeControl.SetServerDatetime(TimeControl.GetNowTime().AddHours(-1));
        popup.stageFilter.Choose(0);
        Assert.Equal(5, asked.Count);
    }
}
