/*
 * Checks what a player sees when a rival drops out of an online battle and returns. Ann is a full
 * client, while Ben is a bare fighter whose link can be cut at will. Each cut is made in Ben's
 * turn, once his copy and Ann's agree on it.
 */
using Engine;

namespace ZarnGame;

public sealed class AbsentPlayersTests
{
    [Theory]
    [InlineData(EGameMode.PvP)]
    [InlineData(EGameMode.MultiPlayer_FFA_Connect)]
    public void TheOthersAreToldWhoHasLostTheConnectionAndWhoIsBack(EGameMode mode)
    {
        using var game = new TestGame();
        var ann = new Fighter(game.LogIn()).Search(mode);
        using var ben = new TestFighter(game.Server, game.Server.LogIn()).Search(mode);
        Fighter.PlayUntil(() => ann.Turn > 0, ann);
        // Ben stops playing, so his turn stays open for the cut.
        ben.Answers = false;
        Fighter.PlayUntil(() => ben.HasTurn && ann.Battle!.runtimeModel.currentPlayerIndex == ben.Seat, ann);

        // A short loss of the link is nobody's business.
        ben.Client.Link.Dispose();
        ann.Player.Host.Wait(2);
        ben.Resume();
        ann.Player.Host.Wait(4);
        Assert.False(ann.Player.Host.World.FindComponent<LifeTimeMessagePanel>() is { IsShow: true });

        Fighter.PlayUntil(() => ben.HasTurn && ann.Battle!.runtimeModel.currentPlayerIndex == ben.Seat, ann);
        ben.Client.Link.Dispose();
        // A gap of 2 went unmentioned, but one of 3.5 has to be reported.
        ann.Player.Host.Wait(3.5);
        AssertToldThat("HasGone");
        Assert.StartsWith("Offline", ann.Player.Host.Find<ThinkingDialog>().thinkingText.Content);

        // A battle that is rebuilt after a reconnect hears of it again.
        ann.Player.CutLink();
        ann.Player.WaitUntilOnline();
        ann.Player.Host.Wait(1);
        Assert.Equal([ben.Seat], ann.Battle!.AbsentPlayers);

        // In each of their turns the others see at once why they wait.
        Fighter.PlayUntil(() => ann.IsAsked, ann);
        Fighter.PlayUntil(() => ann.Battle!.runtimeModel.currentPlayerIndex == ben.Seat, ann);
        ann.Player.Host.Wait(3);
        Assert.StartsWith("Offline", ann.Player.Host.Find<ThinkingDialog>().thinkingText.Content);

        ben.Resume();
        ann.Player.Host.Wait(0.5);
        AssertToldThat("IsBack");

        // The text is put together inside Ann's client, with her language and her copy of the
        // names.
        void AssertToldThat(string textId) => Assert.NotNull(ann.Player.Host.FindText(ann.Player.Read(() => string.Format(
            Localizer.GetLocalization("BattlePlayerInfoPanel", textId), ann.Battle!.battleSetting.playerInfoList[ben.Seat].playerAccountName))));
    }
}
