/*
 * Builds a second camera under the main one that sees only the outlined objects, and gives it a
 * TestOutline that draws the lines with a shared material. InitSecondCam makes it and ClearOutline
 * removes it; the colour and width can be set before or after.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>Outlines the objects on the layer "Outline" with a second camera, which is off by default.</summary>
public class OutlineDrawing : Component
{
    private const float AfterAllOthers = 3;

    private Camera? myCam;
    private Material? post_Mat;
    private SKColor color = new(252, 16, 133);
    private int width = 10;

    public Camera? TempCam { get; private set; }

    /// <summary>
    /// Read only in InitSecondCam, so a new value shows after the next call.
    /// </summary>
    public Look post_Outline { get; set; } = Look.Find("Outline") ?? Look.Plain;

    public SKColor outlineColor
    {
        get => color;
        set
        {
            color = value;
            UpdateMaterial();
        }
    }

    public int outlineWidth
    {
        get => width;
        set
        {
            width = value;
            UpdateMaterial();
        }
    }

    public void InitSecondCam()
    {
        // Removes the camera of an earlier call, so that only one exists.
        ClearOutline();
        if (myCam == null) return;
        var second = new SceneObject(nameof(TempCam), myCam.Transform);
        TempCam = second.AddComponent<Camera>();
        TempCam.Enabled = false;
        // Has to come before the settings below, which replace some of the copied ones.
        TempCam.CopyFrom(myCam);
        TempCam.Clear = CameraClear.Color;
        TempCam.Background = SKColor.Empty;
        TempCam.Layers = LayerNames.MaskOf("Outline");
        TempCam.Depth = AfterAllOthers;
        post_Mat = new Material(post_Outline);
        UpdateMaterial();
        second.AddComponent<TestOutline>().Init(post_Mat);
    }

    public void ClearOutline()
    {
        if (TempCam != null) Destroy(TempCam.Object);
        TempCam = null;
    }

    protected override void OnCreated() => myCam = GetComponent<Camera>();

    private void UpdateMaterial()
    {
        // Before InitSecondCam there is no material; the fields keep the values until it applies
        // them.
        if (post_Mat == null) return;
        post_Mat.SetFloat("_OutlineWidth", width);
        post_Mat.SetColor("_OutlineColor", color);
    }
}
