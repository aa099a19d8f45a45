/*
 * Builds small IL methods at run time and returns them as delegates that read or write one field
 * or property of a target passed as object. Nothing is cached here and each call compiles anew, so
 * callers keep the delegates, as MemberTable does per type and name.
 */
using System.Reflection;
using System.Reflection.Emit;

namespace Engine;

/// <summary>Compiles the reading and writing of a field or property, so that nothing is looked up per frame.</summary>
internal static class MemberCode
{
    public static Func<object, T> Reader<T>(MemberInfo member)
    {
        // Skipping visibility checks lets the emitted code reach private members and classes.
        var method = new DynamicMethod("Read" + member.Name, typeof(T), [typeof(object)], typeof(MemberCode), skipVisibility: true);
        var code = method.GetILGenerator();
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(OpCodes.Castclass, member.DeclaringType!);
        if (member is FieldInfo field) code.Emit(OpCodes.Ldfld, field);
        else code.Emit(OpCodes.Callvirt, ((PropertyInfo)member).GetMethod!);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Func<object, T>>();
    }

    public static Action<object, T> Writer<T>(MemberInfo member)
    {
        var method = new DynamicMethod("Write" + member.Name, null, [typeof(object), typeof(T)], typeof(MemberCode), skipVisibility: true);
        var code = method.GetILGenerator();
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(OpCodes.Castclass, member.DeclaringType!);
        code.Emit(OpCodes.Ldarg_1);
        // A reference arrives untyped and is cast to the member's type: null passes, a wrong class
        // throws. Any other T is stored unconverted, so it must match the member's type or an
        // enum's underlying type.
        if (typeof(T) == typeof(object)) code.Emit(OpCodes.Castclass, TypeOf(member));
        if (member is FieldInfo field) code.Emit(OpCodes.Stfld, field);
        else code.Emit(OpCodes.Callvirt, ((PropertyInfo)member).SetMethod!);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Action<object, T>>();
    }

    public static Type TypeOf(MemberInfo member) => member is FieldInfo field ? field.FieldType : ((PropertyInfo)member).PropertyType;
}
