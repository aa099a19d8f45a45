using System.Reflection;
using System.Reflection.Emit;

namespace ZarnGame;

/// <summary>
/// Finds what compiled code asks for by name: every text that is given where a parameter is called, say, "effectName".
/// So no list has to be kept beside the code.
/// </summary>
public static class NamedCalls
{
    private const BindingFlags All = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    private static readonly Dictionary<int, OpCode> Codes = typeof(OpCodes).GetFields(BindingFlags.Public | BindingFlags.Static)
        .Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => (int)(ushort)code.Value);

    /// <summary>Each name with a method that uses it.</summary>
    public static SortedDictionary<string, string> In(Assembly code, string parameter)
    {
        SortedDictionary<string, string> found = new(StringComparer.Ordinal);
        foreach (var type in code.GetTypes())
        {
            foreach (var method in type.GetMethods(All).Concat<MethodBase>(type.GetConstructors(All))) Read(method, parameter, found);
        }
        return found;
    }

    private static void Read(MethodBase method, string wanted, SortedDictionary<string, string> found)
    {
        if (method.GetMethodBody()?.GetILAsByteArray() is not { } body) return;
        string? text = null;
        for (var at = 0; at < body.Length;)
        {
            var code = body[at] == 0xFE ? Codes[0xFE00 | body[at + 1]] : Codes[body[at]];
            at += code.Size;
            if (code == OpCodes.Ldstr)
            {
                // Empty ones say that there is no effect.
                if (method.Module.ResolveString(BitConverter.ToInt32(body, at)) is { Length: > 0 } said) text = said;
            }
            else if (code.OperandType == OperandType.InlineMethod && Resolve(method, BitConverter.ToInt32(body, at)) is { } called)
            {
                var takesText = called.GetParameters().Where(parameter => parameter.ParameterType == typeof(string)).ToList();
                if (text != null && takesText.Exists(parameter => parameter.Name == wanted)) found.TryAdd(text, $"{method.DeclaringType!.Name}.{method.Name}");
                // The text has been used; what comes next has its own.
                if (takesText.Count > 0) text = null;
            }
            at += SizeOf(code, body, at);
        }
    }

    private static MethodBase? Resolve(MethodBase from, int token)
    {
        try
        {
            return from.Module.ResolveMethod(token, from.DeclaringType!.GetGenericArguments(), from.IsGenericMethod ? from.GetGenericArguments() : null);
        }
        catch (ArgumentException)
        {
            return null;
        }
    }

    private static int SizeOf(OpCode code, byte[] body, int at) => code.OperandType switch
    {
        OperandType.InlineNone => 0,
        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
        OperandType.InlineVar => 2,
        OperandType.InlineI8 or OperandType.InlineR => 8,
        OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(body, at),
        _ => 4,
    };
}
