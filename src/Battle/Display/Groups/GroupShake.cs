namespace ZarnGame.Battle;

internal static class GroupShake
{
    /// <summary>The blow of an explosion goes through the whole stage.</summary>
    public static void Start() => DisplayerHandler.Instance.SetCameraShake(shakeTime: 0.5f, shakeLevel: 350, shakeFps: 60);
}
