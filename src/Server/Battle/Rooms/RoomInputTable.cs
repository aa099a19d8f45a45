/*
 * Keys each input by room and index in one number, so that a key range finds a room's inputs in
 * order.
 */
using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>The accepted inputs of the open rooms, one row each.</summary>
internal sealed class RoomInputTable() : RecordTable<long, RoomInputTable.RoomInput>("room_inputs")
{
    public void Add(int roomId, PlayerInputActionBase input) => PutNew(KeyOf(roomId, input.piaIndex), new RoomInput { Input = input, Time = input.time });

    public List<PlayerInputActionBase> InputsOf(int roomId) => KeysOf(roomId).ConvertAll(key =>
    {
        var row = Peek(key)!;
        // The row's own time replaces whatever the stored input carries.
        row.Input.time = row.Time;
        return row.Input;
    });

    public void RemoveAll(int roomId) => KeysOf(roomId).ForEach(Remove);

    /// <summary>
    /// Both bounds are exclusive, so indexes must start at 1.
    /// </summary>
    private List<long> KeysOf(int roomId) => Keys($"WHERE key > {KeyOf(roomId, 0)} AND key < {KeyOf(roomId + 1, 0)} ORDER BY key");

    /// <summary>
    /// The room fills the upper half: room 3, index 5 gives 3 * 4294967296 + 5 = 12884901893.
    /// </summary>
    private static long KeyOf(int roomId, int index) => ((long)roomId << 32) + index;

    [ProtoContract]
    internal sealed class RoomInput
    {
        [ProtoMember(1)] public PlayerInputActionBase Input { get; set; } = null!;

        [ProtoMember(2)] public DateTime Time { get; set; }
    }
}
