using Engine;

namespace ZarnGame.Client;

/// <summary>A developers' screen that goes through connecting, logging in and one request by hand, without any handler.</summary>
public class SampleManager : UIPanelBase
{
    [Part] public InputField accountInput = null!;
    [Part] public InputField firstNumber = null!;
    [Part] public InputField secondNumber = null!;
    [Part] public Text output = null!;

    [NotCopied] private readonly PlayerData playerData = new();

    /// <summary>Written by the client's callbacks, which run on the decode thread, and shown with the next frame.</summary>
    private volatile string? pendingOutput;

    private static MorviaRelayClient? Client => MPClientWrapperBase.Instance.GetMasterClient;

    public void OnClick_Load()
    {
        Localizer.LanguageName = "zh";
        pendingOutput = GameOPResultCode.Success.getDisplayString();
    }

    public void OnClick_Show()
    {
        var table = SampleExcelManager.Instance;
        pendingOutput = Line("Table", table.GetList().Count, table.GetDataByID("id02")?.number ?? 0, table.getDataByIntID(3)?.number ?? 0);
    }

    public void OnClick_Connect()
    {
        var client = MPClientWrapperBase.Instance.InitMasterClient(MorviaDeviceType.None);
        client.EncryptionEstablishedEvents += () => pendingOutput = Line("Connected");
        client.Initialize((_, reason, _) => pendingOutput = reason.getDisplayString());
    }

    public void OnClick_Login()
    {
        var login = new LoginData { LoginMethod = LoginType.Quick, LoginToken = accountInput.Value };
        login.HashPassword();
        Client?.registerCallback<LogInResponse>(OnLogIn);
        Client?.SendRequest(new LogInRequest(login));
    }

    public void OnClick_Send()
    {
        var second = 0;
        if (int.TryParse(firstNumber.Value, out int first)) _ = int.TryParse(secondNumber.Value, out second);
        var sum = new SampleGOP(first, second);
        var result = sum.check(playerData);
        if (!result.IsGeneralSuccsess())
        {
            pendingOutput = result.getDisplayString();
            return;
        }
        Client?.unregisterCallback<SampleResponse>();
        Client?.registerCallback<SampleResponse>(response =>
        {
            result = response.result.IsGeneralSuccsess() ? sum.execute(playerData) : response.result;
            pendingOutput = result.IsGeneralSuccsess() ? $"{first} + {second} = {sum.plusResult}" : result.getDisplayString();
        });
        Client?.SendRequest(new SampleRequest(first, second));
    }

    protected override void OnFrame()
    {
        if (Interlocked.Exchange(ref pendingOutput, null) is { } text) output.Content = text;
    }

    private static string Line(string id, params object[] values) => Localizer.GetTextOrName("UISample", id, values);

    private void OnLogIn(LogInResponse response)
    {
        if (response.Result.IsGeneralSuccsess()) playerData.loginData = response.loginData;
        pendingOutput = response.Result.IsGeneralSuccsess() ? Line("LoggedIn", response.loginData?.PlayerKey ?? "") : response.Result.getDisplayString();
    }
}
