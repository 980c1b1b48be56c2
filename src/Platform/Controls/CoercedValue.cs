using R3;

namespace Morvesk.Platform;

/// <summary>A value that is checked and corrected whenever it is set, so that subscribers never see an invalid one.</summary>
sealed class CoercedValue<T>(T value, Func<T, T> coerce, Action<T>? onChanged = null)
    : ReactiveProperty<T>(value, EqualityComparer<T>.Default, callOnValueChangeInBaseConstructor: false)
{
    protected override void OnValueChanging(ref T value) => value = coerce(value);

    /// <summary>Runs before the subscribers are notified.</summary>
    protected override void OnValueChanged(T value) => onChanged?.Invoke(value);
}
