using System.Collections;
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

public sealed partial class MapEditor
{
    /// <summary>The part of the screen's width, from its left edge, that the side panel leaves to the board.</summary>
    private const float BoardShare = 0.66f;
    private const float CameraDistance = 400;

    private static readonly SKColor EmptyCellTint = SKColors.White.WithAlpha(56);

    /// <summary>The view of every cell of the board's rectangle, with or without a slot.</summary>
    [NotCopied] public readonly Dictionary<(int x, int y), MapSlotBehavior> mapSlots = [];

    [NotCopied] public Transform stage = null!;
    [NotCopied] private Transform slotTransform = null!;
    [NotCopied] private Camera editorCamera = null!;
    [NotCopied] private Routine? drawing;

    /// <summary>Drawn slots show a drawn effect instead of their group.</summary>
    [NotCopied] private bool isPreview;

    public void OnClick_PreviewButton() => ShowMap(!isPreview);

    public void ShowMap(bool showPreview)
    {
        isPreview = showPreview;
        if (showPreview) mapData.initPreSlot(null);

        StopRoutine(drawing);
        slotTransform.RemoveAllChilds();
        mapSlots.Clear();
        currentSlot = null;
        ClearSundrys();
        ClearNPCs();
        drawing = StartRoutine(DrawBoard());
    }

    /// <summary>Gives the cell a slot with that effect, or takes its slot away for <c>null</c>.</summary>
    public void SetSlot(MapSlotBehavior view, MapSlotEffectBase? effect)
    {
        mapData.RemoveMapSlot_ToMapIndexData(view.x, view.y);
        if (effect != null) mapData.AddMapSlot_ToMapIndexData(new MapGridSlot(view.x, view.y, effect, -1));
        mapData.originListData = mapData.GetAllSlots();
        ShowCell(view);
    }

    /// <summary>Shows the cell as the map has it now.</summary>
    public void ShowCell(MapSlotBehavior view)
    {
        var slot = mapData.getSlot(view.x, view.y);
        if (slot == null) view.ClearData();
        else view.SetData(slot, null, ShowPreEffect: !isPreview || slot.SlotEffect == null);

        view.Object.Name = slot == null ? $"MapSlotEmpty_{view.x}_{view.y}" : $"MapSlot_{view.x}_{view.y}";
        view.Object.SetLayerRecursively_Morvia((int)(slot == null ? LayerIndex.BattleMapSlotEmpty : LayerIndex.BattleMapSlot));
        if (view.rendererSlotFace is SpriteRenderer face) face.Color = slot == null ? EmptyCellTint : SKColors.White;
    }

    /// <summary>The first slot by x, then y; (-1, -1) on an empty board.</summary>
    public (int x, int y) FindFirstMapSlot() => mapData.FirstOrDefault() is { } slot ? (slot.x, slot.y) : (-1, -1);

    private IEnumerator DrawBoard()
    {
        var template = StaticDataGetter.LoadSlotPrefab("MapSlot2Texture");
        for (var x = 0; x < mapData.xSize; x++)
        {
            for (var y = 0; y < mapData.ySize; y++)
            {
                var view = mapSlots[(x, y)] = SceneObject.Instantiate(template, slotTransform).GetComponent<MapSlotBehavior>()!;
                view.SetToZarnGamePosition(x, y);
                view.SetZarnCoordinate(x, y);
                ShowCell(view);
            }
            yield return null;
        }
        CreateSundrys();
        CreateNPCs();

        // The open tab still lists what the former map had.
        currentSlot = mapSlots.GetValueOrDefault(FindFirstMapSlot(), mapSlots.Values.First());
        OnClick_ChangeTab(tabs.IndexOf(currentTab!));
    }

    private void BuildStage()
    {
        stage = new SceneObject("MapEditorStage").Transform;
        editorCamera = new SceneObject("Camera", stage) { Tag = Camera.MainTag }.AddComponent<Camera>();
        editorCamera.Background = Palette.Night6;
        editorCamera.Transform.EulerAngles = new FullMapData().cameraData.GetCameraAngle();
        slotTransform = new SceneObject("Slots", stage).Transform;
        sundryTransform = new SceneObject("Sundries", stage).Transform;
        npcTransform = new SceneObject("NPCs", stage).Transform;
    }

    /// <summary>Fits the board beside the side panel. It is seen from the battle's angle, for which slots and NPCs are drawn.</summary>
    private void SetEditorCameraPosition()
    {
        const float HeightOverWidth = 0.59f;
        const float Margin = 1.12f;
        var (eye, aspect) = (editorCamera.Transform, Object.World.Screen.Aspect);
        var halfWidth = Math.Max(mapData.xSize + mapData.ySize, 8) * BattleDisplayUtilities.SLOT_DISTANCE / MathF.Sqrt(8) * Margin;
        var size = editorCamera.OrthographicSize = Math.Max(halfWidth / (aspect * BoardShare), halfWidth * HeightOverWidth * Margin);
        var middle = Vector3.Lerp(default, BattleDisplayUtilities.getPositionByGridSlot(mapData.xSize - 1, mapData.ySize - 1), 0.5f);
        eye.Position = middle - eye.Forward * CameraDistance + eye.Right * (size * aspect * (1 - BoardShare));
    }

    private MapSlotBehavior? CellAt(Vector2 screenPoint)
    {
        var layers = GameobjectLayer.GetMultiLayerIndex([LayerIndex.BattleMapSlot, LayerIndex.BattleMapSlotEmpty]);
        return Rays.Nearest(editorCamera.ScreenToRay(screenPoint), layers) is { } hit ? hit.Object.GetComponent<MapSlotBehavior>() : null;
    }
}
