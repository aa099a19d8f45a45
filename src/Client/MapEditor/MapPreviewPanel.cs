/*
 * Renders the board into a texture and lets buttons move, turn and zoom the camera behind it. Each
 * change goes through Place, which writes the kept data and the camera together, so the saved
 * values match the picture. InitPreviewCamera has to run before SetPreviewCamera or a button, as
 * they use the camera it creates. The editor fetches the result with GetCameraData before it
 * saves.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>Shows the board as the battle's camera will. That camera's place is saved with the map.</summary>
[NeedsRect]
public sealed class MapPreviewPanel : Component
{
    [Part] public RawImage mapPreview = null!;
    public float posScale = 2;
    public float angScale = 1;

    [NotCopied] private Camera? previewCamera;

    /// <summary>Kept beside the camera, because angles read back from a rotation are not the ones that were set.</summary>
    [NotCopied] private CameraData data = new();

    public void InitPreviewCamera(Transform stage)
    {
        previewCamera = new SceneObject("PreviewCamera", stage).AddComponent<Camera>();
        previewCamera.Background = Palette.Night7;
        // The inverted mask leaves out the layer of empty cells, which only the editor's own view
        // needs.
        previewCamera.Layers = ~GameobjectLayer.GetSingleLayerIndex(LayerIndex.BattleMapSlotEmpty);
        // The panel may have been enabled before the camera existed, so the state is taken over
        // here.
        previewCamera.Enabled = Object.ActiveInHierarchy;
        mapPreview.Texture = previewCamera.Target = new RenderTexture(960, 540, "MapPreview");
    }

    public void SetPreviewCamera(CameraData camera)
    {
        // Place carries the lens values over from data, so the new camera's data must be stored
        // first.
        data = camera;
        Place(camera.GetCameraPosition(), camera.GetCameraAngle());
    }

    public CameraData GetCameraData() => data;

    /// <summary>
    /// The way follows the camera's own axes, so it depends on how the camera is turned.
    /// </summary>
    public void OnClick_ModifyCameraPositionX(int sign) => Move(previewCamera!.Transform.Right * sign);

    public void OnClick_ModifyCameraPositionY(int sign) => Move(previewCamera!.Transform.Up * sign);

    /// <summary>An orthographic camera sees more or less instead of moving.</summary>
    public void OnClick_ModifyCameraPositionZ(int sign)
    {
        // The size changes by sign alone, without posScale, and stops at 1: from 1, a sign of -1
        // gives 1 again. Move then runs with a zero way just to bring the new size to the camera.
        if (data.orthographic) data.orthogonalSize = Math.Max(1, data.orthogonalSize + sign);
        Move(data.orthographic ? default : previewCamera!.Transform.Forward * sign);
    }

    public void OnClick_ModifyCameraAngleX(int sign) => Turn(Vector3.UnitX * sign);

    public void OnClick_ModifyCameraAngleY(int sign) => Turn(Vector3.UnitY * sign);

    protected override void OnEnabled()
    {
        if (previewCamera != null) previewCamera.Enabled = true;
    }

    protected override void OnDisabled()
    {
        if (previewCamera != null) previewCamera.Enabled = false;
    }

    /// <summary>
    /// With a posScale of 2, one click moves the camera by 2 units.
    /// </summary>
    private void Move(Vector3 way) => Place(data.GetCameraPosition() + way * posScale, data.GetCameraAngle());

    private void Turn(Vector3 way) => Place(data.GetCameraPosition(), data.GetCameraAngle() + way * angScale);

    private void Place(Vector3 position, Vector3 angles)
    {
        // Position and angles are new, while the other three values are read from the old data
        // before it is replaced.
        data = new(position, angles) { orthographic = data.orthographic, orthogonalSize = data.orthogonalSize, fieldOfView = data.fieldOfView };
        var camera = previewCamera!;
        camera.Transform.Position = position;
        camera.Transform.EulerAngles = angles;
        camera.Orthographic = data.orthographic;
        camera.OrthographicSize = data.orthogonalSize;
        camera.FieldOfView = data.fieldOfView;
    }
}
