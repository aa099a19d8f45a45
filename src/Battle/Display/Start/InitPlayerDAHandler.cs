using System.Collections;

namespace ZarnGame.Battle;

/// <summary>Gives everybody their seat and their token. The tokens wait outside the board until the battle is opened.</summary>
public class InitPlayerDAHandler : ClientDAHandlerBase<InitPlayerDA>
{
    private const int Outside = 20;

    protected override IEnumerator ExecuteDAInternal(InitPlayerDA action, ClientBattleControllerBase controller)
    {
        yield return Introduce(controller);
        OverlapUIManager.Instance.InitPanelAtGameStart(controller.dataModel);
        FinishHandler(action);
    }

    /// <summary>Ends when the versus screen has gone and the player's panel is drawn.</summary>
    public static IEnumerator Introduce(ClientBattleControllerBase controller)
    {
        CreateTokens(controller);
        yield return controller.Intro is { } intro ? intro.Play() : null;
        controller.RefreshInputs(EUIType.Init);
        ClientBattleControllerBase.DrawInputPanel(true);
    }

    public static void CreateTokens(ClientBattleControllerBase controller)
    {
        controller.ClearCharacters();
        controller.SeatPlayers();
        var (players, intro) = (controller.runtimeModel.players, controller.Intro);
        foreach (var player in players)
        {
            if (controller.AddCharacter(player) is not { } character) continue;
            var index = player.playerIndex;
            character.InitArrowObjects(controller.LooksOwn(index), index, players.Count);
            DisplayerHandler.Instance.InitAllDisplay(character, controller);
            character.SetToZarnGamePosition(Outside + 10 * index, Outside + index);
            // Without a local player the first seat is shown on the left.
            var isOwnSide = index == (controller.GetSelfPlayerBase()?.playerIndex ?? 0);
            if (intro != null) intro.InitPlayerData(character, isOwnSide, isFirst: index == 0);
        }
        DisplayerHandler.Instance.HideCurrentPlayerDisplayer();
    }
}
