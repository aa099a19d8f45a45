using Engine;

namespace ZarnGame.Ui;

public static class TransformExtension
{
    /// <summary>Destroys all children. They are gone from here at once.</summary>
    public static void RemoveAllChilds(this Transform t)
    {
        while (t.ChildCount > 0)
        {
            var child = t.GetChild(t.ChildCount - 1);
            EngineObject.Destroy(child.Object);
            child.SetParent(null, keepWorldPlace: false);
        }
    }
}
