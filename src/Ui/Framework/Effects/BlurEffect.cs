using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Takes pictures of what a camera sees, blurred if wanted, for what is shown in front of it.</summary>
public class BlurEffect : Component
{
    private const float ScreenShare = 1.5f;

    [NotCopied] private bool takeHiResShot;
    public Camera? CurrentCamera;

    /// <summary>The last picture.</summary>
    [NotCopied] public RenderTexture? screenShotTex;

    [NotCopied] private Material? CurMaterial;
    [NotCopied] private Material? VeilMaterial;
    [NotCopied] private Material? ClearMat;

    /// <summary>The picture is halved this many times before it is blurred.</summary>
    public int DownSampleNum = 2;
    public float BlurSpreadSize = 3;
    public int BlurIterations = 3;

    private Material material => Made(ref CurMaterial, "Blur");

    private Material materialVal => Made(ref VeilMaterial, "Plain");

    private Material materialClear => Made(ref ClearMat, "Clear");

    private DrawingSystem Drawing => Object.World.System<DrawingSystem>();

    /// <summary>A blurred picture for a layer of the mask behind popups.</summary>
    public void SetBlurAndShot(int indexToApply)
    {
        takeHiResShot = true;
        TakeShotImmediate(indexToApply);
    }

    /// <summary>Only after <see cref="SetBlurAndShot"/> asked for it.</summary>
    public void TakeShotImmediate(int indexToApply)
    {
        if (!takeHiResShot) return;
        takeHiResShot = false;
        Shoot(useBlur: true);
        OverlapUIManager.Instance.GetPanel<BlackPanel>(EUIPanelType.Popup).SetRenderTexture(screenShotTex!, indexToApply);
        ScreenShotManager.Instance.BlurFinish();
    }

    public void TakeShotImmediate(int indexToApply, bool useBlur, Action<Texture, int>? callBackFunction)
    {
        Shoot(useBlur);
        callBackFunction?.Invoke(screenShotTex!, indexToApply);
        ScreenShotManager.Instance.BlurFinish();
    }

    /// <summary>Blurs a texture in place, at a fraction of its size.</summary>
    public void BlurTexture(RenderTexture picture)
    {
        var spread = BlurSpreadSize / (1 << DownSampleNum);
        var one = new RenderTexture(picture.Width >> DownSampleNum, picture.Height >> DownSampleNum, "blur");
        var other = new RenderTexture(one.Width, one.Height, "blur");
        Drawing.Copy(picture, one, materialVal);
        Pass(one, other, spread, 0);
        for (var i = 0; i < BlurIterations; i++)
        {
            Pass(other, one, spread + i, 1);
            Pass(one, other, spread + i, 2);
        }
        Drawing.Copy(picture, picture, materialClear);
        Drawing.Copy(other, picture);
        one.DestroyNow();
        other.DestroyNow();
    }

    protected override void OnDisabled()
    {
        if (CurMaterial is not null) CurMaterial.DestroyNow();
        CurMaterial = null;
    }

    private static Material Made(ref Material? field, string look)
    {
        if (field == null) field = new Material(look);
        return field;
    }

    private void Pass(RenderTexture from, RenderTexture to, float spread, int pass)
    {
        // What is clear around a figure must not keep an earlier step.
        Drawing.Copy(from, to, materialClear);
        material.SetFloat("_DownSampleValue", spread);
        Drawing.Copy(from, to, material, pass);
    }

    private void Shoot(bool useBlur)
    {
        var camera = CurrentCamera != null ? CurrentCamera : GetComponent<Camera>()!;
        var screen = Object.World.Screen;
        var (clear, background) = (camera.Clear, camera.Background);
        screenShotTex = new RenderTexture((int)(screen.Width / ScreenShare), (int)(screen.Height / ScreenShare), "screenshot");
        camera.Clear = CameraClear.Color;
        camera.Background = SKColors.Transparent;
        camera.Target = screenShotTex;
        try
        {
            camera.Render();
        }
        finally
        {
            camera.Clear = clear;
            camera.Background = background;
            camera.Target = null;
        }
        if (useBlur) BlurTexture(screenShotTex);
    }
}
