using Microsoft.ML.OnnxRuntime;

namespace ZarnGame.Client;

/// <summary>Scores the seven kinds of action of a position with a trained recurrent model in ONNX form.</summary>
public sealed class ML_Manager : IDisposable
{
    public const int InputLength = 7628;
    public const int CellLength = 1024;

    /// <summary>How the model's inputs were normalised in training. Other positions have mean 0 and deviation 1.</summary>
    private static readonly (int Position, float Mean, float Deviation)[] Normalisation =
    [
        (2769, 1.724f, 0.6101f), (2794, 23240, 2255), (2795, 18960, 5940), (2796, 74.79f, 38.85f),
        (2869, 7.5f, 0.5f), (5212, 23240, 2255), (5213, 18640, 5528), (7367, -0.8621f, 0.7299f),
    ];

    private readonly string modelSource;
    private readonly InferenceSession worker;
    private float[] outhx = [], outcx = [];

    /// <param name="modelSource">The model's file; by default the setting <c>ML_MODEL_PATH</c>.</param>
    /// <exception cref="FormatException">The file or the runtime is missing, or the file is no model.</exception>
    public ML_Manager(string? modelSource = null)
    {
        this.modelSource = modelSource ?? GameDefinitions.Instance.ML_MODEL_PATH;
        if (!File.Exists(this.modelSource)) throw new FormatException($"There is no model file '{this.modelSource}'. Set ML_MODEL_PATH to a trained model.");
        worker = Explain(() => new InferenceSession(this.modelSource));
        Reset_cell();
    }

    /// <summary>The scores of the last <see cref="Create_output"/>, in the order of <see cref="ML_Action"/>.</summary>
    public float[] outputs { get; private set; } = [];

    /// <summary>Forgets the positions seen so far.</summary>
    public void Reset_cell()
    {
        outhx = new float[CellLength];
        outcx = new float[CellLength];
    }

    /// <exception cref="FormatException">The model has other inputs or outputs.</exception>
    public void Create_output(ML_State state)
    {
        using OrtValue input = Tensor(Create_input(state)), hx = Tensor(outhx), cx = Tensor(outcx);
        using var options = new RunOptions();
        using var results = Explain(() => worker.Run(options, ["input", "hx1", "cx1"], [input, hx, cx], ["prob", "hx2", "cx2"]));
        var values = Explain(() => results.Select(static result => result.GetTensorDataAsSpan<float>().ToArray()).ToArray());
        if (values[0].Length < ML_Action.Kinds) throw new FormatException($"The model {modelSource} gives fewer than {ML_Action.Kinds} scores.");
        outputs = values[0][..ML_Action.Kinds];
        outhx = values[1];
        outcx = values[2];
    }

    public static float[] Create_input(ML_State state)
    {
        var input = new float[InputLength];
        foreach (var (position, value) in state.GetMLEncode().Take(InputLength).Index()) input[position] = value;
        foreach (var (position, mean, deviation) in Normalisation) input[position] = (input[position] - mean) / deviation;
        return input;
    }

    public void Dispose() => worker.Dispose();

    private static OrtValue Tensor(float[] values) => OrtValue.CreateTensorValueFromMemory(values, [1, 1, 1, values.Length]);

    private T Explain<T>(Func<T> run)
    {
        try { return run(); }
        catch (OnnxRuntimeException fault) { throw new FormatException($"{modelSource} is no fitting model: {fault.Message}", fault); }
        catch (TypeInitializationException fault) when (fault.InnerException is DllNotFoundException)
        {
            throw new FormatException("The model runtime is not part of the game. Build with -p:WithModelRuntime=true.", fault);
        }
    }
}
