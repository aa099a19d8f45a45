using Engine;

namespace ZarnGame.Client;

// Local battles that are only looked at: behind the homeland editor, or inside a picture of an arena.
public partial class BattleBridgeController
{
    /// <summary>No trap on the board uses this up.</summary>
    private const int EndlessLife = 100_000_000;

    /// <summary>The battle goes on for as long as the player decorates.</summary>
    public void StartHomelandEditorController(ClientBattleControllerBase editor, PlayerHomeLand homeland)
    {
        ClearLobbyStage();
        var setting = BattleSetting.GetFakeData(HomelandGrid.BoardId);
        setting.playerHomeLand = homeland;
        foreach (var bot in setting.playerInfoList) bot.forceMaxLife = EndlessLife;
        Begin(editor, setting, localSeat: 0);
    }

    /// <summary>Sets an arena's board up so that it is drawn into a picture. <see cref="CreateArenaMapInfoPartAfterMoving"/> starts its battle.</summary>
    /// <param name="createController">Also called for the next battle when one has ended.</param>
    /// <param name="overrideExcelID">The id of an arena look; negative for that of the level.</param>
    public void CreateArenaMapInfoPartBeforeMoving(
        Func<ClientBattleControllerBase> createController, RenderTexture picture, int arenaLevel, int overrideExcelID, EArenaType arenaType)
    {
        var preview = createController();
        preview.OnGameOverDelegate = (_, _) =>
        {
            CreateArenaMapInfoPartBeforeMoving(createController, picture, arenaLevel, overrideExcelID, arenaType);
            CreateArenaMapInfoPartAfterMoving();
        };
        ClearLobbyStage();
        var setting = overrideExcelID < 0
            ? BattleSetting.GetFakeData(preview.GetConnectionType(), arenaLevel, arenaType)
            : BattleSetting.GetFakeData(overrideExcelID);
        SetUpLocal(preview, setting, localSeat: 0);
        foreach (var camera in preview.host.Object.GetComponentsInChildren<Camera>(includeInactive: true))
        {
            if (camera.Target == null) camera.Target = picture;
        }
    }

    public void CreateArenaMapInfoPartAfterMoving() => battleController?.StartGame();
}
