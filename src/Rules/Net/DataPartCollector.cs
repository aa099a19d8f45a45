namespace Morvia.Core.Relay.Operations;

/// <summary>Joins the parts of one message, which may arrive in any order.</summary>
public sealed class DataPartCollector
{
    /// <summary>The <see cref="Code"/> until a part has arrived. No message has it.</summary>
    public const byte DefaultCode = 255;

    public const int MaxPartIndex = 4095;

    private readonly Dictionary<int, string> parts = [];
    private int totalParts;
    private int highestIndex;

    public int Code { get; private set; } = DefaultCode;

    /// <summary>The number of characters held.</summary>
    public int Length { get; private set; }

    public bool IsFull => Data != null;

    /// <summary>The joined text; <c>null</c> until every part has arrived.</summary>
    public string? Data { get; private set; }

    /// <summary>A part with another code than the first is ignored, and a repeated part replaces the earlier one.</summary>
    /// <returns>False if no valid message can have this part: its index or its length is out of range.</returns>
    public bool Insert(int code, string data, int index, bool isLastPart)
    {
        if (index is < 0 or > MaxPartIndex || data.Length > OperationBase.OperationMaxLength) return false;
        if (Code == DefaultCode) Code = code;
        if (code != Code || IsFull) return true;

        if (isLastPart) totalParts = index + 1;
        highestIndex = Math.Max(highestIndex, index);
        Length += data.Length - (parts.GetValueOrDefault(index)?.Length ?? 0);
        parts[index] = data;
        if (parts.Count == totalParts && highestIndex < totalParts)
        {
            Data = totalParts == 1 ? data : string.Concat(Enumerable.Range(0, totalParts).Select(i => parts[i]));
            parts.Clear();
        }
        return true;
    }
}
