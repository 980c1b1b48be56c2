using R3;

namespace Morvesk.Platform;

/// <summary>A value that is put right before it is taken, whoever sets it. Subscribers never see a wrong one.</summary>
sealed class CheckedValue<T>(T value, Func<T, T> check, Action<T>? changed = null)
    : ReactiveProperty<T>(value, EqualityComparer<T>.Default, callOnValueChangeInBaseConstructor: false)
{
    protected override void OnValueChanging(ref T value) => value = check(value);

    /// <summary>Comes before the subscribers hear of it.</summary>
    protected override void OnValueChanged(T value) => changed?.Invoke(value);
}
