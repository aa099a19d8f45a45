using Engine;

namespace ZarnGame.Unseen;

/// <summary>Tries out the pictures at the end of a change, one after the other.</summary>
public class TestConver : Component
{
    public SceneObject? particleGai;
    public Image? startImage;
    public Image? stopImage;
    public List<Sprite> sprites = [];
    public int now;

    public void ChangeEndImage()
    {
        if (sprites.Count == 0) return;
        now = (now + 1) % sprites.Count;
        if (stopImage != null) stopImage.Sprite = sprites[now];
    }
}
