/*
 * Steps through sample banners: four turn announcements that differ in seat, turn and number of
 * players, then the game-over bar.
 */
namespace ZarnGame.Battle;

/// <summary>The banners that frame the turns of a battle.</summary>
public sealed class TurnBannerScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        Step("own turn", () => Announce(seat: 0, turn: 1, players: 2));
        Step("own last turns", () => Announce(seat: 0, turn: 11, players: 2));
        Step("rival's turn", () => Announce(seat: 1, turn: 4, players: 2));
        Step("one of four", () => Announce(seat: 3, turn: 5, players: 4));
        Step("game over", () => Manager.ShowBar<GameOverBar>());
    }

    private void Announce(int seat, int turn, int players)
    {
        var player = SamplePlayers.At(seat);
        // The seat number doubles as the skill's turnLeft, so the rivals at seats 1 and 3 differ
        // in it.
        player.activeSkillCard.turnLeft = seat;
        Manager.ShowBar<TurnStartEffect>().Init(seat == 0, player, turn, players, null);
    }
}
