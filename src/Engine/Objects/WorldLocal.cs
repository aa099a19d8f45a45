namespace Engine;

/// <summary>
/// A variable that has its own value in each world, as a <see cref="ThreadLocal{T}"/> has in each thread. Keep it in a
/// static readonly field. State of several values, or with work in every frame, is a <see cref="FrameSystem"/>.
/// </summary>
/// <param name="initial">Makes a world's first value; <c>null</c> for the type's default.</param>
public sealed class WorldLocal<T>(Func<T>? initial = null)
{
    /// <summary>The current world's value. It is a reference, so it can be assigned.</summary>
    public ref T Value
    {
        get
        {
            var locals = World.Current.Locals;
            if (!locals.TryGetValue(this, out var box)) locals[this] = box = new Box { Value = initial is null ? default! : initial() };
            return ref ((Box)box).Value;
        }
    }

    private sealed class Box
    {
        public T Value = default!;
    }
}
