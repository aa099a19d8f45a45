/*
 * Tries out the three popups for choosing a player with the same four sample players and the same
 * error, then sends two events that show explaining texts. The first popup opens at once, and the
 * steps "all" and "heads" each close the one before them. The callbacks are null, so a press
 * changes only what the popup itself shows.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>The ways to say which player a card shall hit.</summary>
public sealed class ChoosePlayerScene : BattleScreenScene
{
    /// <summary>
    /// The key is a playerIndex, not a place in the candidates' list.
    /// </summary>
    private static readonly Dictionary<int, BattlePlayerSelectOption.ErrorCode> Errors = new() { [3] = BattlePlayerSelectOption.ErrorCode.OutOfRange };

    protected override void BuildScreens()
    {
        var eye = new SceneObject("Camera") { Tag = Camera.MainTag }.AddComponent<Camera>();
        eye.Orthographic = true;
        eye.OrthographicSize = 54;
        List<PlayerBase> players = [.. Enumerable.Range(0, 4).Select(SamplePlayers.At)];

        Manager.PopupDirectly<PlayerSelectPanelGai>()!.SetData(players, players[0], "A hard blow for one of these players.",
            null, null, Errors, isTwoStepMode: true, null);
        Step("all", () =>
        {
            Manager.ClosePopupDirectly<PlayerSelectPanelGai>();
            var popup = Manager.PopupDirectly<PlayerSelectPanel>()!;
            // The options must exist first, since SetData only walks through those made here.
            popup.InitPlayersData(players);
            // The asking player is left out of the candidates, so that option is greyed without a
            // reason.
            popup.SetData(players.GetRange(1, 3), players[0], null, Errors);
        });
        Step("heads", () =>
        {
            Manager.ClosePopupDirectly<PlayerSelectPanel>();
            // Heads are matched to players by their place in the list, so both need the same
            // order. Four candidates are more than two, so the sprites go by player index and not
            // by side.
            Manager.PopupDirectly<PlayerSelectPanelGaiVer2>(showWithTransparentPanel: true)!.SetData(
                players, players[0], "A hard blow for one of these players.", [new(-40, 10, 50), new(0, 0, 50), new(5, 2, 50), new(40, 20, 50)],
                null, null, Errors, isTwoStepMode: false, null);
        });
        Step("explained word", () => EventSystem<UITapInfoTextDesc>.Instance.SendEvent(
            new() { IsShow = true, Title = "Secret", Context = "secret", Position = new Vector3(960, 540, 0), _uicamera = Manager.myCanvas.Camera }));
        Step("word over the board", static () => EventSystem<UITapShowTextInfo>.Instance.SendEvent(new() { Text = "Nobody is hit", Position = new(0, 0, 50) }));
    }
}
