/*
 * Defines the table row that ties a character and an event to an enable flag, which
 * CharacterDialogVoiceExcelManager looks up by that pair.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>Whether a character speaks at an event.</summary>
[ProtoContract]
public class CharacterDialogVoiceExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }
    [ProtoMember(202)] public int characterId { get; init; }
    [ProtoMember(203)] public CharacterEvent characterEvent { get; init; }
    [ProtoMember(204)] public bool enable { get; init; }

    public override int ID => id;
}
