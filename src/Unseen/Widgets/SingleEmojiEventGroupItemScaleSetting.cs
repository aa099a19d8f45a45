using Engine;

namespace ZarnGame.Unseen;

/// <summary>Lets a template note how large the background of an emoji in a package should be. Nothing reads it.</summary>
public class SingleEmojiEventGroupItemScaleSetting : Component
{
    public float emojiBgScale = 1;
}
