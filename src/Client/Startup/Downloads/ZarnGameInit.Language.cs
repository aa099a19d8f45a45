/*
 * Downloads the texts of the player's language and makes them the client's.
 * LoadingClientLanguageAsync reads the stored choice, then GetLanguageWaitingAsync fetches the
 * file, turns to the default language if need be, parses the bytes on a worker through UseTables
 * and only then switches the localization. The client version must be loaded before, because
 * GetUri builds the folder from it.
 */
namespace ZarnGame.Client;

public partial class ZarnGameInit
{
    public float LOAD_LOCALIZATION_TIME = 8;

    /// <summary>The downloaded texts of the current language.</summary>
    public byte[]? LanguageData { get; set; }

    public Task LoadingClientLanguageAsync(CancellationToken token)
    {
        data.currentPlayerLanguage = GameLanguage.GetOrSetLanguage_InPlayerPref();
        if (AutoChangeFontTextComponentManager.Instance is { } fonts) fonts.ClearLoadedFont();
        return GetLanguageWaitingAsync(token);
    }

    public async Task GetLanguageWaitingAsync(CancellationToken token)
    {
        LanguageData = null;
        var language = GameLanguage.TableOf(data.currentPlayerLanguage);
        var answer = Config.IsPlainName(language) ? await Download() : null;
        // Only a refused name or a file that the storage lacks leads to the default language;
        // other failures end the run. Download reads the changed variable, so its second call
        // fetches the default file.
        if (answer is null or { IsMissing: true } && language != GameDefinitions.Instance.DEFAULT_LANGUAGE)
        {
            language = GameDefinitions.Instance.DEFAULT_LANGUAGE;
            answer = await Download();
        }
        LanguageData = answer?.Bytes;
        if (LanguageData is not { } bytes)
        {
            if (answer is { IsMissing: true }) await FailWithoutFile(EZarnInitOutputCode.Web_LanguageExcelError, token);
            else Fail(EZarnInitOutputCode.Web_LanguageExcelError, token);
            return;
        }

        var tables = GameContext.Current.Tables;
        var isNew = !AreSame(bytes, tables.LanguageBytes(language));
        // Equal bytes alone aren't enough: after a change to another packaged language they match
        // too, yet the localization still has to switch.
        if (!isNew && language == Localizer.LanguageName) return;
        await UseTables(
            isNew ? tables with { LanguageBytes = code => code == language ? bytes : packaged.LanguageBytes(code) } : tables,
            () => LocalizationConverter.GetLanguage(language),
            token);
        GameExcelManagerLoader.initialLocalization(language);
        WorldTemplates.Current.Forget();

        Task<StorageAnswer> Download() => Storage.Get(GetUri + Config.LanguageFile(language), token, LOAD_LOCALIZATION_TIME);
    }
}
