using System.Collections.Concurrent;
using System.Reflection;

namespace Morvia.Core.Relay.Operations;

public abstract class ResponseBase : OperationBase
{
    private static readonly ConcurrentDictionary<Type, FieldInfo[]> ResultFields = new();

    /// <summary>
    /// The response's own result field, whatever its name; <see cref="GameOPResultCode.Success"/> if it has none.
    /// Setting it sets every result field of the response.
    /// </summary>
    public GameOPResultCode ResultCode
    {
        get => GetResultFields() is [var first, ..] ? (GameOPResultCode)first.GetValue(this)! : GameOPResultCode.Success;
        set
        {
            foreach (var result in GetResultFields()) result.SetValue(this, value);
        }
    }

    private FieldInfo[] GetResultFields() =>
        ResultFields.GetOrAdd(GetType(), static type => Array.FindAll(type.GetFields(), static member => member.FieldType == typeof(GameOPResultCode)));
}
