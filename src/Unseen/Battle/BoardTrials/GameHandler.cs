/*
 * Builds the board on start, puts a character on one of its tiles and sends it walking. Grids is
 * filled by GenerateMap, and Move does nothing before SetCurrentGrid, so the order of the calls
 * matters.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>Lets a character walk around a small board, without any battle.</summary>
public class GameHandler : Component
{
    private const int Steps = 10_000;

    public int mapSizeX = 9;
    public int mapSizeY = 9;
    public float gridLength = 10;

    protected override void OnStarted()
    {
        var mapHandler = GetComponent<MapHandler>()!;
        mapHandler.GenerateMap(mapSizeX, mapSizeY, gridLength);
        if (mapHandler.Grids[0, 8] is not { } start || StaticDataGetter.LoadPrefab("Character/Tomaki/Tomaki_offset") is not { } template) return;
        var character = SceneObject.Instantiate(template, Transform);
        character.Transform.Position = start.vectorPosition;
        // The first child takes the camera's angles; the root, which Test_Move moves, keeps its
        // own.
        if (Camera.Main is { } view) character.Transform.GetChild(0).EulerAngles = view.Transform.EulerAngles;
        if (character.GetComponent<Test_Move>() is not { } playerMovement) return;
        playerMovement.SetCurrentGrid(start);
        playerMovement.Move(Steps);
    }
}
