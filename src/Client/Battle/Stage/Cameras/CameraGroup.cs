using Engine;

namespace ZarnGame;

/// <summary>The cameras that show the board together: each draws its own layers of one view.</summary>
public class CameraGroup : Component
{
    [Part] public Camera battleCam = null!;
    [Part] public Camera mapSlotCam = null!;
    [Part] public Camera backDecoCam = null!;
    [Part] public Camera frontDecoCam = null!;
    [Part] public Camera mapBgCam = null!;
    [NotCopied] private List<BlurEffect>? m_AllBlurEffectCam;

    public List<Camera> GetAllCameras => [battleCam, .. GetAllCameraBesidesMainBattle];

    public List<Camera> GetAllCameraBesidesMainBattle => [mapSlotCam, backDecoCam, frontDecoCam, mapBgCam];

    /// <summary>What takes blurred pictures of the board, in the order in which the cameras draw.</summary>
    public List<BlurEffect> AllBlurEffectCam => m_AllBlurEffectCam ??=
        [.. Object.GetComponentsInChildren<BlurEffect>(includeInactive: true).OrderBy(static blur => blur.GetComponent<Camera>()!.Depth)];

    /// <summary>The camera that outlines the active player, while there is one.</summary>
    public static Camera? OutlineOf(Camera battleCam)
    {
        foreach (var child in battleCam.Transform.Children)
        {
            if (child.Name == "TempCam") return child.GetComponent<Camera>();
        }
        return null;
    }

    public void DisableAllCam()
    {
        foreach (var camera in GetAllCameras) camera.Enabled = false;
    }
}
