/*
 * Defines records of one to five values for protobuf messages. Deserializing skips the
 * constructor, so an item absent from the message keeps the default value of its type, which is
 * null for a class.
 */
using ProtoBuf;

namespace ZarnGame;

// Plain records with value equality that travel in messages; the field numbers leave room for later members.

[ProtoContract(SkipConstructor = true)]
public sealed record MorviaTuple<T1>(
    [property: ProtoMember(10)] T1 item1);

/// <summary>
/// An item has the same field number in each of these records, so a message written from a pair can
/// be read as a triple whose item3 stays at its default.
/// </summary>
[ProtoContract(SkipConstructor = true)]
public sealed record MorviaTuple<T1, T2>(
    [property: ProtoMember(10)] T1 item1,
    [property: ProtoMember(20)] T2 item2);

[ProtoContract(SkipConstructor = true)]
public sealed record MorviaTuple<T1, T2, T3>(
    [property: ProtoMember(10)] T1 item1,
    [property: ProtoMember(20)] T2 item2,
    [property: ProtoMember(30)] T3 item3);

[ProtoContract(SkipConstructor = true)]
public sealed record MorviaTuple<T1, T2, T3, T4>(
    [property: ProtoMember(10)] T1 item1,
    [property: ProtoMember(20)] T2 item2,
    [property: ProtoMember(30)] T3 item3,
    [property: ProtoMember(40)] T4 item4);

[ProtoContract(SkipConstructor = true)]
public sealed record MorviaTuple<T1, T2, T3, T4, T5>(
    [property: ProtoMember(10)] T1 item1,
    [property: ProtoMember(20)] T2 item2,
    [property: ProtoMember(30)] T3 item3,
    [property: ProtoMember(40)] T4 item4,
    [property: ProtoMember(50)] T5 item5);
