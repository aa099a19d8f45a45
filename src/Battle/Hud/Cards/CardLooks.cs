using Engine;

namespace ZarnGame.Battle;

/// <summary>Null-safe helpers for the optional parts of card templates.</summary>
public static class CardLooks
{
    public static Material? Tone(bool isGray) => isGray ? OverlapUIManager.Instance.GrayMat : OverlapUIManager.Instance.ColorfulMat;

    public static void Show(SceneObject? part, bool isShown)
    {
        if (part != null) part.Active = isShown;
    }

    public static void Show(Component? part, bool isShown)
    {
        if (part != null) part.Object.Active = isShown;
    }

    /// <summary>The trash can grows while a card is held over it.</summary>
    public static void OpenTrashCan(SceneObject? trashCan, bool isOpen)
    {
        if (trashCan != null) trashCan.Transform.LocalScale = new(isOpen ? 1.2f : 1);
    }
}
