/*
 * Stores a comparison as data and doesn't evaluate it: two operands and a rule. As a record it
 * compares by value, so two conditions with equal fields are equal.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>Compares two values, each named by a type and an index.</summary>
[ProtoContract]
public sealed record TutorialCondition
{
    /// <summary>
    /// IsRequired makes protobuf-net write the value even if it is the enum's zero. Otherwise a
    /// zero would be left out, and the reader would keep the initializer's FixedValue instead.
    /// </summary>
    [ProtoMember(10, IsRequired = true)] public ETutorialConditionType value1_Type { get; init; } = ETutorialConditionType.FixedValue;
    [ProtoMember(20)] public string value1_Index { get; init; } = "";
    [ProtoMember(30, IsRequired = true)] public ETutorialConditionType value2_Type { get; init; } = ETutorialConditionType.FixedValue;
    [ProtoMember(40)] public string value2_Index { get; init; } = "";
    [ProtoMember(50, IsRequired = true)] public EComapreRule compareRule { get; init; } = EComapreRule.Equal;

    public override string ToString() => $"{value1_Type}[{value1_Index}]  {compareRule}  {value2_Type}[{value2_Index}]";
}

/// <summary>
/// The numbers are what gets serialized, so members may be reordered but not renumbered. None is 0,
/// which is why compareRule needs an initializer to start with a valid rule.
/// </summary>
public enum EComapreRule
{
    Value1_HasData = 1,
    Value1_HasNoData = 2,
    Value2_HasData = 3,
    Value2_HasNoData = 4,
    BothValue_HasData = 5,
    BothValue_HasNoData = 6,
    Lesser = 112,
    Equal = 121,
    LesserOrEqual = 122,
    Larger = 211,
    NotEqual = 212,
    LargerOrEqual = 221,
}
