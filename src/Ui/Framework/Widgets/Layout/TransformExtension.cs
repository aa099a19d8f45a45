using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

public static class TransformExtension
{
    /// <summary>Its middle in the world, wherever its pivot is.</summary>
    public static Vector3 Middle(this RectTransform rect) => rect.TransformPoint(new Vector3(rect.LocalMiddle(), 0));

    /// <summary>Its middle, counted from its pivot.</summary>
    public static Vector2 LocalMiddle(this RectTransform rect) => rect.LocalRect.Min + rect.Size / 2;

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
