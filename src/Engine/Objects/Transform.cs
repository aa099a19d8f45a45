using System.Numerics;

namespace Engine;

/// <summary>
/// An object's place: position, rotation and scale relative to its parent, and its children in order.
/// x points right, y up, and what looks ahead looks along +z.
/// </summary>
public class Transform : Component
{
    private readonly List<Transform> children = [];
    private Vector3 localPosition;
    private Quaternion localRotation = Quaternion.Identity;
    private Vector3 localScale = Vector3.One;
    private Matrix4x4 localToWorld;
    private bool matrixKnown;

    public Transform? Parent { get; private set; }

    public IReadOnlyList<Transform> Children => children;

    /// <summary>The same list for the walks of every frame, which would feel the calls through the interface.</summary>
    internal List<Transform> ChildList => children;

    public int ChildCount => children.Count;

    /// <summary>Counts up whenever this place, or one above it, changes; drawing compares it to know what moved.</summary>
    public int Version { get; private set; }

    /// <summary>Counts up when a child comes, goes or changes its place among the others.</summary>
    internal int ChildrenVersion { get; private set; }

    public virtual Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            if (localPosition == value) return;
            localPosition = value;
            Invalidate();
        }
    }

    /// <summary>A quaternion of four zeros means no rotation.</summary>
    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            var rotation = value == default ? Quaternion.Identity : value;
            if (localRotation == rotation) return;
            localRotation = rotation;
            Invalidate();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value) return;
            localScale = value;
            Invalidate();
        }
    }

    /// <summary>Degrees, applied about z, then x, then y.</summary>
    public Vector3 LocalEulerAngles
    {
        get => Rotations.ToEuler(localRotation);
        set => LocalRotation = Rotations.FromEuler(value);
    }

    public Vector3 EulerAngles
    {
        get => Rotations.ToEuler(Rotation);
        set => Rotation = Rotations.FromEuler(value);
    }

    public Vector3 Position
    {
        get => LocalToWorld.Translation;
        set => LocalPosition = Parent is null ? value : Parent.InverseTransformPoint(value);
    }

    public Quaternion Rotation
    {
        get => Parent is null ? localRotation : Parent.Rotation * localRotation;
        set => LocalRotation = Parent is null ? value : Quaternion.Inverse(Parent.Rotation) * (value == default ? Quaternion.Identity : value);
    }

    /// <summary>The scales from the root down, multiplied; exact as long as nothing is skewed.</summary>
    public Vector3 WorldScale => Parent is null ? localScale : Parent.WorldScale * localScale;

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Matrix4x4 LocalToWorld
    {
        get
        {
            if (matrixKnown) return localToWorld;
            localToWorld = Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation) * Matrix4x4.CreateTranslation(LocalPosition);
            if (Parent is not null) localToWorld *= Parent.LocalToWorld;
            matrixKnown = true;
            return localToWorld;
        }
    }

    public Matrix4x4 WorldToLocal => Matrix4x4.Invert(LocalToWorld, out var inverse) ? inverse : Matrix4x4.Identity;

    /// <summary>The place among the siblings, 0 being drawn first.</summary>
    public int SiblingIndex
    {
        get => Parent is null ? Object.World.IndexOfRoot(Object) : Parent.children.IndexOf(this);
        set
        {
            if (Parent is null)
            {
                Object.World.MoveRoot(Object, value);
                return;
            }
            Parent.children.Remove(this);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
            Parent.ChildrenChanged();
        }
    }

    public void SetAsFirstSibling() => SiblingIndex = 0;

    public void SetAsLastSibling() => SiblingIndex = int.MaxValue;

    public Transform GetChild(int index) => children[index];

    public Vector3 TransformPoint(Vector3 local) => Vector3.Transform(local, LocalToWorld);

    public Vector3 InverseTransformPoint(Vector3 world) => Vector3.Transform(world, WorldToLocal);

    public bool IsChildOf(Transform other)
    {
        for (var at = this; at is not null; at = at.Parent)
        {
            if (ReferenceEquals(at, other)) return true;
        }
        return false;
    }

    /// <summary>Moves under another parent, or to the top; keeps the place in the world or the local values.</summary>
    public void SetParent(Transform? parent, bool keepWorldPlace = true)
    {
        if (parent == null) parent = null;
        if (Destroyed || ReferenceEquals(parent, Parent)) return;
        if (parent is not null && parent.IsChildOf(this))
            throw new InvalidOperationException($"{Object.Path} can't move under its own child {parent.Object.Path}");

        var (position, rotation, scale) = (Position, Rotation, WorldScale);
        if (Parent is null) Object.World.RemoveRoot(Object);
        else LeaveParent();
        if (parent is null) Object.World.AddRoot(Object);
        else JoinParent(parent);

        if (keepWorldPlace)
        {
            Position = position;
            Rotation = rotation;
            var above = Parent is null ? Vector3.One : Parent.WorldScale;
            LocalScale = new Vector3(Ratio(scale.X, above.X), Ratio(scale.Y, above.Y), Ratio(scale.Z, above.Z));
        }
        Object.SettleDying();
        Object.SyncActivity();

        static float Ratio(float a, float b) => b == 0 ? a : a / b;
    }

    internal void JoinParent(Transform parent)
    {
        Parent = parent;
        parent.children.Add(this);
        Invalidate();
        parent.ChildrenChanged();
    }

    internal void LeaveParent()
    {
        if (Parent is not { } parent) return;
        parent.children.Remove(this);
        Parent = null;
        Invalidate();
        parent.ChildrenChanged();
    }

    internal virtual void CopyPlaceFrom(Transform other)
    {
        localPosition = other.localPosition;
        localRotation = other.localRotation;
        localScale = other.localScale;
        Invalidate();
    }

    internal void TakePlaceOf(Transform other)
    {
        localPosition = other.localPosition;
        localRotation = other.localRotation;
        localScale = other.localScale;
        Parent = other.Parent;
        if (Parent is not null) Parent.children[Parent.children.IndexOf(other)] = this;
        foreach (var child in other.children)
        {
            child.Parent = this;
            children.Add(child);
        }
        other.children.Clear();
        Invalidate();
    }

    /// <summary>Clears the cached values here and below. A cached value in a child implies cached values in its ancestors.</summary>
    protected void Invalidate()
    {
        if (!ForgetDerived()) return;
        Version++;
        foreach (var child in children) child.Invalidate();
    }

    /// <summary>Drops cached values; false when nothing had been computed since the last time.</summary>
    private protected virtual bool ForgetDerived()
    {
        var known = matrixKnown;
        matrixKnown = false;
        return known;
    }

    /// <summary>Children were added, removed or reordered.</summary>
    private protected virtual void ChildrenChanged()
    {
        ChildrenVersion++;
        Object.World.HierarchyVersion++;
    }

    /// <summary>A child became active or inactive, or will be destroyed when the frame ends.</summary>
    internal virtual void ChildSwitched() { }
}
