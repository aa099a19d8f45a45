using Engine;

namespace ZarnGame.Battle;

/// <summary>On the camera of outlines: it draws into a texture, and from that the lines come onto the screen.</summary>
public class TestOutline : Component, ICameraHook
{
    private const int LineAlone = 1;

    private RenderTexture? myRenderTexture;
    private Material? post_Mat;

    public void Init(Material post_Mat) => this.post_Mat = post_Mat;

    public void OnBeforeDraw(Camera camera) => camera.Target = myRenderTexture = new(camera.PixelWidth, camera.PixelHeight);

    public void OnAfterDraw(Camera camera)
    {
        camera.Target = null;
        if (myRenderTexture == null) return;
        Object.World.System<DrawingSystem>().Copy(myRenderTexture, null, post_Mat, LineAlone);
        myRenderTexture.DestroyNow();
        myRenderTexture = null;
    }
}
