using Engine;

namespace ZarnGame.Battle;

/// <summary>The frame around a chosen player: that of the caster themselves, or of another.</summary>
[NeedsRect]
public class UICharFrameSetter : Component
{
    [Part] public Image _image = null!;
    public Sprite? ownFrame;
    public Sprite? otherFrame;

    public void SetFrame(bool isSelf)
    {
        if ((isSelf ? ownFrame : otherFrame) is { } frame) _image.Sprite = frame;
    }
}
