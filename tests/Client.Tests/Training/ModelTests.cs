/*
 * Tests ML_Manager with a tiny ONNX model that is written byte by byte in the protobuf format.
 * Model puts the graph together from Node, Floats, Text and Number, which all rest on Field for
 * the length prefix, and a test saves the result to a temporary file before it opens the manager.
 * The graph is simple enough for the expected scores to be worked out by hand.
 */
using System.Text;

namespace ZarnGame;

public sealed class ModelTests : IDisposable
{
    private readonly string file = Path.GetTempFileName();
    private readonly Engine.HeadlessHost host = new();

    public void Dispose()
    {
        File.Delete(file);
        host.Dispose();
    }

    [Fact]
    public void TheModelScoresAStateAndKeepsItsMemoryUntilReset()
    {
        File.WriteAllBytes(file, Model(scores: "prob"));
        using var model = new ML_Manager(file);
        var state = new ML_State { currentTurn = 3, aiPlayerData = { playerIndex = 1, currentLife = 40, currentMana = 5 } };

        model.Create_output(state);
        // The memory starts at zero, so the scores equal the input. That run leaves exp(0) = 1 in
        // the memory, so the next scores are each 1 higher, 3 becoming 4. Reset_cell brings back
        // 3.
        Assert.Equal([3, 0, 1, 40, 5, 0, 0], model.outputs);
        model.Create_output(state);
        Assert.Equal([4, 1, 2, 41, 6, 1, 1], model.outputs);
        model.Reset_cell();
        model.Create_output(state);
        Assert.Equal(3, model.outputs[0]);
        Assert.Equal(-15, ML_Manager.Create_input(state)[2869]);
    }

    [Fact]
    public void AMissingOrWrongModelIsNamed()
    {
        Assert.Contains("ML_MODEL_PATH", Assert.Throws<FormatException>(() => new ML_Manager()).Message);
        File.WriteAllText(file, "no model");
        Assert.Contains(file, Assert.Throws<FormatException>(() => new ML_Manager(file)).Message);
        // This model loads, but its scores have another name, so the error comes with the first
        // use.
        File.WriteAllBytes(file, Model(scores: "other"));
        using var model = new ML_Manager(file);
        Assert.Contains(file, Assert.Throws<FormatException>(() => model.Create_output(new())).Message);
    }

    /// <summary>An ONNX graph: the scores are the input plus the largest value of hx1, and hx2 is exp(hx1).</summary>
    private static byte[] Model(string scores) =>
    [
        .. Number(1, 8), .. Field(8, Number(2, 13)),
        .. Field(7,
            Text(2, "test"), Node("ReduceMax", "memory", "hx1"), Node("Add", scores, "input", "memory"), Node("Exp", "hx2", "hx1"),
            Node("Identity", "cx2", "cx1"), Floats(11, "input"), Floats(11, "hx1"), Floats(11, "cx1"),
                Floats(12, scores), Floats(12, "hx2"), Floats(12, "cx2")),
    ];

    private static byte[] Node(string operation, string output, params string[] inputs) =>
        Field(1, [.. inputs.Select(input => Text(1, input)), Text(2, output), Text(4, operation)]);

    /// <summary>
    /// Describes a tensor by its name and element type 1, which is float in ONNX; no shape is
    /// given.
    /// </summary>
    private static byte[] Floats(int field, string name) => Field(field, Text(1, name), Field(2, Field(1, Number(1, 1))));

    private static byte[] Text(int field, string text) => Field(field, Encoding.UTF8.GetBytes(text));

    /// <summary>
    /// Tag and value take one byte each, so the field must be below 16 and the value below 128.
    /// </summary>
    private static byte[] Number(int field, byte value) => [(byte)(field << 3), value];

    private static byte[] Field(int field, params byte[][] parts)
    {
        var length = parts.Sum(part => part.Length);
        // The length always takes two bytes, low seven bits first: 300 becomes 0xAC, 0x02, and 5
        // becomes 0x85, 0x00. This holds up to 16383 bytes.
        return [(byte)(field << 3 | 2), (byte)(length & 0x7F | 0x80), (byte)(length >> 7), .. parts.SelectMany(part => part)];
    }
}
