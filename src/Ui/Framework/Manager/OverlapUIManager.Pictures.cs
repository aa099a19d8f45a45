using Engine;

namespace ZarnGame.Ui;

/// <summary>Pictures of the screen, through the blur effect of a camera.</summary>
public partial class OverlapUIManager
{
    /// <summary>Gives the mask a blurred picture for one of its layers.</summary>
    public void SetBlackPanelToBlur(BlurEffect blurEffect, int indexToApply) => blurEffect.SetBlurAndShot(indexToApply);

    public void TakeScreenShot(BlurEffect blurEffect, int indexToApply, bool useBlur, Action<Texture, int>? renderTextureCallBack) =>
        blurEffect.TakeShotImmediate(indexToApply, useBlur, renderTextureCallBack);
}
