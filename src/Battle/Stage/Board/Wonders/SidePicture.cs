using Engine;

namespace ZarnGame.Battle;

/// <summary>Beside a sprite that there is in each side's colours.</summary>
public class SidePicture : Component
{
    [Part] public string look = null!;

    /// <summary>Nothing changes for a side without colours.</summary>
    public void Show(string side)
    {
        if (GetComponent<SpriteRenderer>() is { } renderer && StaticDataGetter.FindAsset<Sprite>($"Sprite/Stage/{side}/", look) is { } sprite)
            renderer.Sprite = sprite;
    }
}
