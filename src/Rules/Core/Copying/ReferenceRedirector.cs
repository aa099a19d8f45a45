using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace ZarnGame;

/// <summary>
/// Writes, per type, the code that replaces each reference inside a fresh clone by <see cref="CopyRun.Redirect"/>'s
/// answer. Emitted directly because expression trees refuse to set read-only fields.
/// </summary>
internal static class ReferenceRedirector
{
    private delegate void ForElement<T>(ref T element, CopyRun run);

    private static readonly MethodInfo Redirect = typeof(CopyRun).GetMethod(nameof(CopyRun.Redirect))!;

    /// <summary>Null when objects of the type hold no references that need it.</summary>
    public static Action<object, CopyRun>? ForObject(Type type)
    {
        if (type.IsArray) return ForArray(type.GetElementType()!);
        var paths = ReferencePaths(type);
        if (paths.Count == 0) return null;

        var method = new DynamicMethod("Redirect " + type.Name, null, [typeof(object), typeof(CopyRun)], typeof(CopyRun).Module, true);
        Emit(method.GetILGenerator(), paths, boxedType: type.IsValueType ? type : null);
        return method.CreateDelegate<Action<object, CopyRun>>();
    }

    /// <summary>Every field of the type and its bases, private ones included.</summary>
    public static IEnumerable<FieldInfo> FieldsOf(Type type)
    {
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        for (var t = type; t != null; t = t.BaseType)
            foreach (var field in t.GetFields(own)) yield return field;
    }

    private static Action<object, CopyRun>? ForArray(Type elementType)
    {
        if (CopyPlan.IsPlain(elementType)) return null;
        var walk = elementType.IsValueType ? nameof(RedirectStructs) : nameof(RedirectReferences);
        var method = typeof(ReferenceRedirector).GetMethod(walk, BindingFlags.NonPublic | BindingFlags.Static)!;
        return (elementType.IsValueType ? method.MakeGenericMethod(elementType) : method).CreateDelegate<Action<object, CopyRun>>();
    }

    private static void RedirectReferences(object array, CopyRun run)
    {
        foreach (ref object? element in Elements<object?>(array)) element = run.Redirect(element);
    }

    private static void RedirectStructs<T>(object array, CopyRun run)
    {
        foreach (ref T element in Elements<T>(array)) StructCode<T>.Redirect(ref element, run);
    }

    // Arrays of any rank, and without the runtime's type check on each store: a copy has its source's type.
    private static Span<T> Elements<T>(object array) => MemoryMarshal.CreateSpan(
        ref Unsafe.As<byte, T>(ref MemoryMarshal.GetArrayDataReference((Array)array)), ((Array)array).Length);

    private static class StructCode<T>
    {
        public static readonly ForElement<T> Redirect = Make();

        private static ForElement<T> Make()
        {
            var method = new DynamicMethod("Redirect " + typeof(T).Name, null, [typeof(T).MakeByRefType(), typeof(CopyRun)], typeof(CopyRun).Module, true);
            Emit(method.GetILGenerator(), ReferencePaths(typeof(T)), boxedType: null);
            return method.CreateDelegate<ForElement<T>>();
        }
    }

    /// <summary>The fields to follow from an object to each reference it holds, through the structures inside it.</summary>
    private static List<FieldInfo[]> ReferencePaths(Type type)
    {
        var paths = new List<FieldInfo[]>();
        foreach (var field in FieldsOf(type))
        {
            if (CopyPlan.IsPlain(field.FieldType)) continue;
            if (!field.FieldType.IsValueType) paths.Add([field]);
            else paths.AddRange(ReferencePaths(field.FieldType).Select(inner => (FieldInfo[])[field, .. inner]));
        }
        return paths;
    }

    private static void Emit(ILGenerator code, List<FieldInfo[]> paths, Type? boxedType)
    {
        foreach (var path in paths)
        {
            LoadOwner(path);
            code.Emit(OpCodes.Ldarg_1);
            LoadOwner(path);
            code.Emit(OpCodes.Ldfld, path[^1]);
            code.Emit(OpCodes.Call, Redirect);
            code.Emit(OpCodes.Stfld, path[^1]);
        }
        code.Emit(OpCodes.Ret);

        void LoadOwner(FieldInfo[] path)
        {
            code.Emit(OpCodes.Ldarg_0);
            if (boxedType != null) code.Emit(OpCodes.Unbox, boxedType);
            foreach (var outer in path[..^1]) code.Emit(OpCodes.Ldflda, outer);
        }
    }
}
